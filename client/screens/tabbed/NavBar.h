// The tabs of a lobby. At first the first tab is selected. If the live rooms have a button of their own instead of a
// tab, no tab is selected while they are open.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Clock.h"
#include "engine/ui/ToggleGroup.h"
#include "records/skins/TabbedSkin.h"

#include <span>
#include <string>
#include <vector>

class NavBar : public Node {
public:
    NavBar(const NavBarSkin&, std::span<const std::string> wallets);

    Signal<> changed;  // sent when the player taps another tab

    std::string selected() const;  // the name of the tab's list; empty for the live rooms, or if no tab is selected
    ToggleButton* tabOf(std::string_view list) const;  // null: there is none
    void deselect() { navGroup.clear(); }

private:
    void putWallets(std::span<const std::string>);
    ToggleButton& putTab(Node& into, const Tab&, const std::string& list);
    void putFlash(ToggleButton& live);
    void flashLiveMc(bool on);

    const NavBarSkin& skin;
    ToggleGroup navGroup;
    std::vector<std::pair<std::string, ToggleButton*>> tabs;  // each with the name of its list
    Clip* liveMc = nullptr;
    Clock::Call flashing;
};
