// Gives controls their looks by kind and name. The theme that was created last is used; without a theme, controls have
// a plain look.
//
//     theme.style<Button>("startButton", [](Button& b) { b.look().up = skin("playBg"); });
//     theme.style<Button>([](Button& b) { … });   // for buttons whose names have no style
#pragma once

#include "engine/ui/Control.h"

#include <functional>
#include <map>
#include <string>
#include <typeindex>
#include <utility>

class Theme {
public:
    Theme();
    ~Theme();
    Theme(const Theme&) = delete;
    Theme& operator=(const Theme&) = delete;

    template <class Kind>
    void style(std::string name, std::function<void(Kind&)> apply) {
        styles[{typeid(Kind), std::move(name)}] = [apply = std::move(apply)](Control& c) {
            apply(static_cast<Kind&>(c));
        };
    }
    template <class Kind>
    void style(std::function<void(Kind&)> apply) {
        style<Kind>("", std::move(apply));
    }

private:
    friend class Control;
    // False if there is no style for the control, not even a default one.
    static bool apply(Control&, const std::type_info& kind);

    std::map<std::pair<std::type_index, std::string>, std::function<void(Control&)>> styles;
    Theme* before;
};

// Sizes for plain looks; themes may use them, too.
namespace metrics {
constexpr double gutter = 20, smallGutter = 10, control = 60, smallControl = 24, grid = 88, popUp = 552;
}
