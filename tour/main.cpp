// tour [--shots DIR] [--brand ID] [SCREEN...]    prints "ok ID" or "FAIL ID: reason" for every screen
#include "tour/Visit.h"

#include <algorithm>
#include <iostream>

namespace {

struct Wanted {
    std::filesystem::path shots;
    std::string brand;
    std::vector<std::string> screens;

    bool holds(const Stop& stop) const {
        if (!screens.empty()) return std::ranges::count(screens, stop.screen) > 0;
        return brand.empty() || stop.brand == brand;
    }
};

Wanted read(int count, char** words) {
    Wanted wanted;
    for (int i = 1; i < count; ++i) {
        const std::string word = words[i];
        if (word == "--shots" && i + 1 < count)
            wanted.shots = words[++i];
        else if (word == "--brand" && i + 1 < count)
            wanted.brand = words[++i];
        else
            wanted.screens.push_back(word);
    }
    return wanted;
}

bool go(const Stop& stop, const Wanted& wanted) {
    try {
        Application window("Tour");
        World world(window.stage(), wanted.brand.empty() ? stop.brand : wanted.brand);
        Visit visit(window, world, stop.screen, wanted.shots);
        stop.visit(visit);
        std::cout << "ok " << stop.screen << std::endl;
        return true;
    } catch (const std::exception& reason) {
        std::cout << "FAIL " << stop.screen << ": " << reason.what() << std::endl;
        return false;
    }
}

}  // namespace

int main(int count, char** words) {
    const Wanted wanted = read(count, words);
    if (!wanted.shots.empty()) std::filesystem::create_directories(wanted.shots);
    int visited = 0, failed = 0;
    for (const Stop& stop : allStops()) {
        if (!wanted.holds(stop)) continue;
        ++visited;
        if (!go(stop, wanted)) ++failed;
    }
    if (visited == 0) std::cout << "FAIL: no such screen is built\n";
    return failed > 0 || visited == 0;
}
