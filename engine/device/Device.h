// Facts about the device, and what the system reports or does for the program.
#pragma once

#include "engine/motion/Signal.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace device {
std::string_view platform();  // "ios", otherwise "android"
bool tablet();
double seconds();  // since some moment in the past; counts the time in which the device sleeps, too
// Converts "2027-01-06" and "19:00:00" in the device's time zone to milliseconds since 1970. Returns nothing for other
// texts.
std::optional<std::int64_t> instantOf(const std::string& date, const std::string& timeOfDay);
bool openUrl(std::string_view);           // http and https only; in the system's browser
extern bool (*browser)(const char* url);  // opens web addresses; tests replace it
void keepAwake();
// Logs why the program can't go on, and tells the player in a window of the system's, which needs no OpenGL.
void showFailure(const std::string& why);

extern Signal<> deactivated, activated;  // ticks go on meanwhile, as long as the system allows

// Reports launch arguments. If they came before anybody subscribed, the first subscriber gets them, once.
void onLaunch(Scope&, std::function<void(const std::string& arguments)>);
void launched(std::string arguments);               // called by the program's start and by the window
const std::optional<std::string>& pendingLaunch();  // arguments that came before there was a listener
}  // namespace device
