/*
 * Keeps living themes as a chain through `before`, of which the newest styles the controls; themes
 * must therefore end in the reverse order of their creation.
 */
#include "engine/ui/Theme.h"

namespace {
Theme* newest = nullptr;
}

Theme::Theme() : before(std::exchange(newest, this)) {}
Theme::~Theme() { newest = before; }

bool Theme::apply(Control& control, const std::type_info& kind) {
    if (!newest) return false;
    const auto apply = [&](const std::string& name) {
        const auto found = newest->styles.find({kind, name});
        if (found == newest->styles.end()) return false;
        found->second(control);
        return true;
    };
    // `|=` calls apply() for every name, where `||` would stop at the first match.
    bool matched = false;
    for (const std::string& name : control.styleNames()) matched |= apply(name);
    return matched || apply("");
}
