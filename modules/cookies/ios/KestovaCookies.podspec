Pod::Spec.new do |s|
  s.name           = 'KestovaCookies'
  s.version        = '1.0.0'
  s.summary        = 'The cookies that the app shares with its web views'
  s.author         = 'Kestova'
  s.homepage       = 'https://www.kestova.test'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { :path => '.' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files   = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
