/*
 * Wraps calls to SDL and the system clock, and hands launch arguments to one listener at a time.
 * Arguments go straight to the listener while its scope is open; otherwise the latest ones wait in
 * `launch.early`. A new listener takes them over in a queued call, so it never runs inside its own
 * registration.
 */
#include "engine/device/Device.h"

#include "engine/log.h"

#include <SDL.h>

#include <cstdio>
#include <ctime>

namespace {

// The listener for launch arguments, and arguments that came before there was a listener.
struct Launch {
    std::shared_ptr<const Scope::Life> life;
    std::function<void(const std::string&)> listener;
    std::optional<std::string> early;
} launch;

}  // namespace

namespace device {

Signal<> deactivated, activated;
bool (*browser)(const char*) = [](const char* url) { return SDL_OpenURL(url) == 0; };

std::string_view platform() { return std::string_view(SDL_GetPlatform()) == "iOS" ? "ios" : "android"; }
bool tablet() { return SDL_IsTablet(); }
void keepAwake() { SDL_DisableScreenSaver(); }

void showFailure(const std::string& why) {
    logLine(why);
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, nullptr, why.c_str(), nullptr);
}

double seconds() {
#ifdef CLOCK_BOOTTIME
    constexpr clockid_t clock = CLOCK_BOOTTIME;  // on Linux and Android, all other steady clocks stop during sleep
#else
    constexpr clockid_t clock = CLOCK_MONOTONIC;
#endif
    timespec now{};
    clock_gettime(clock, &now);
    return double(now.tv_sec) + double(now.tv_nsec) / 1e9;
}

std::optional<std::int64_t> instantOf(const std::string& date, const std::string& timeOfDay) {
    std::tm at{};
    if (std::sscanf(date.c_str(), "%4d-%2d-%2d", &at.tm_year, &at.tm_mon, &at.tm_mday) != 3 ||
        std::sscanf(timeOfDay.c_str(), "%2d:%2d:%2d", &at.tm_hour, &at.tm_min, &at.tm_sec) != 3)
        return std::nullopt;
    // `tm` counts years from 1900 and months from 0, so January 2027 becomes 127 and 0. With -1,
    // `mktime` finds out itself whether summer time applies.
    at.tm_year -= 1900, at.tm_mon -= 1, at.tm_isdst = -1;
    return std::int64_t(std::mktime(&at)) * 1000;
}

bool openUrl(std::string_view url) {
    if (!url.starts_with("https://") && !url.starts_with("http://")) {
        logLine("Only addresses of the web are opened: " + std::string(url));
        return false;
    }
    // The copy adds the closing zero that a `string_view` need not have.
    return browser(std::string(url).c_str());
}

void onLaunch(Scope& scope, std::function<void(const std::string&)> listener) {
    // A closed scope leaves the earlier listener in place.
    if (scope.closed()) return;
    launch.life = scope.lifeline();
    launch.listener = std::move(listener);
    if (!launch.early) return;
    Ticker::current().queueArrival([] {
        // Empties `early` before delivering, so a second queued call finds nothing. If the scope
        // has closed by then, `launched` stores the arguments again.
        if (auto arguments = std::exchange(launch.early, {})) launched(std::move(*arguments));
    });
}

void launched(std::string arguments) {
    if (!launch.life || !launch.life->open) {
        launch.early = std::move(arguments);
        return;
    }
    const auto listener = launch.listener;  // a copy, since the listener may register the next one
    listener(arguments);
}

const std::optional<std::string>& pendingLaunch() { return launch.early; }

}  // namespace device
