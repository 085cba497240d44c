// What the device is and tells.
#pragma once

#include "engine/motion/Signal.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace device {
std::string_view platform();  // "ios", otherwise "android"
bool tablet();
std::int64_t milliseconds();  // monotonic
// "2027-01-06" and "19:00:00" in the device's zone, as milliseconds since the epoch; nothing for other texts.
std::optional<std::int64_t> instantOf(const std::string& date, const std::string& timeOfDay);
bool openUrl(std::string_view);           // http and https only; in the system's browser
extern bool (*browser)(const char* url);  // opens web addresses; tests replace it
void keepAwake();

extern Signal<> deactivated, activated;  // only sound reacts; ticks go on while the system lets them

// Launch arguments reach a late subscriber once, those of the first launch included.
void onLaunch(Scope&, std::function<void(const std::string& arguments)>);
void launched(std::string arguments);  // called by the window
bool launchWaits();                    // launch arguments have come that nobody has taken
}  // namespace device
