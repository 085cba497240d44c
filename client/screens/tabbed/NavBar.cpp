/*
 * Lays out toggle buttons and tells which list the selected one stands for. The constructor takes
 * its tabs either from the wallets or from the skin, and both ways go through putTab(), which adds
 * each button to navGroup and to `tabs` in the same order. A change in the group first updates the
 * flash, if there is one, and then sends `changed`.
 */
#include "client/screens/tabbed/NavBar.h"

#include "client/global.h"
#include "client/widget/put.h"

#include <algorithm>

namespace {

constexpr double flashSeconds = 5, labelEdge = 10;
constexpr std::size_t mostTabs = 12;  // more would shrink until no finger could tell them apart

}  // namespace

NavBar::NavBar(const NavBarSkin& skin, std::span<const std::string> wallets) : skin(skin), navGroup(scope()) {
    if (skin.ofWallets)
        putWallets(wallets);
    else
        for (const Tab& tab : skin.tabs) {
            ToggleButton& button = putTab(*this, tab, std::string(tab.list));
            if (tab.list.empty()) putFlash(button);
        }
    navGroup.changed.connect(scope(), [this] {
        if (liveMc) flashLiveMc(!selected().empty());
        changed();
    });
}

std::string NavBar::selected() const {
    const auto index = std::size_t(navGroup.selected());
    // An index outside `tabs` gives the empty name; the cast makes a negative one huge, so it
    // fails the same test.
    return index < tabs.size() ? tabs[index].first : "";
}

ToggleButton* NavBar::tabOf(std::string_view list) const {
    for (const auto& [name, button] : tabs)
        if (name == list) return button;
    return nullptr;
}

// A wallet that this client doesn't know has its name instead of a picture.
void NavBar::putWallets(std::span<const std::string> wallets) {
    Node& row = make<Node>();
    double length = 0;
    for (const std::string& name : wallets) {
        if (name.empty() || tabs.size() == mostTabs) continue;
        if (length > 0) {
            // With length 100, a gap of 5 and a separator 2 wide, the separator stands at 105 and
            // the next tab at 112.
            put(row, {skin.separator, {length + skin.gap, 0}});
            length += 2 * skin.gap + skin.separator.size.width;
        }
        const auto known = std::ranges::find(skin.tabs, name, &Tab::list);
        // An unknown wallet borrows the place and size of the skin's first tab, so the skin must
        // have at least one.
        Tab tab = known != skin.tabs.end() ? *known : Tab{.at = skin.tabs.front().at, .label = name};
        tab.at.x = length;
        length += putTab(row, tab, name).width();
    }
    // The row only shrinks: 800 in a space of 600 gets scale 0.75, while 400 keeps 1. The inner
    // max keeps an empty row from dividing by zero.
    row.scale(std::min(1., skin.row.width / std::max(1., length)));
    row.at(skin.row.x, skin.row.y);
}

ToggleButton& NavBar::putTab(Node& into, const Tab& tab, const std::string& list) {
    auto& button = into.add(unthemed<ToggleButton>(tab.label.empty() ? "" : langTranslate(tab.label)));
    Button::Look& look = button.look();
    look.up = skinOf(tab.up);
    look.down = look.selected = skinOf(tab.selected);
    look.label = styleOf(skin.words);
    shrinkToWidth(look.label, button.label(), tab.at.width - 2 * labelEdge);
    look.labelColourSelected = skin.selectedColour;
    button.size(tab.at.width, tab.at.height);
    button.at(tab.at.x, tab.at.y);
    navGroup.add(button);
    tabs.emplace_back(list, &button);
    return button;
}

void NavBar::putFlash(ToggleButton& live) {
    live.touchable(skin.liveTabWorks);
    liveMc = &put(*this, skin.flash, {live.x(), live.y(), live.width(), live.height()}, scope().clock());
    liveMc->loops(false);
    flashLiveMc(true);
}

void NavBar::flashLiveMc(bool on) {
    liveMc->visible(on);
    flashing.cancel();
    const auto flash = [this] {
        liveMc->stop();
        liveMc->play();
    };
    if (on) flashing = scope().clock().after(flashSeconds, flash, 0);
}
