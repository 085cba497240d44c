// The first page of the room lobby. It shows the player's portrait and balance, and a button for each game that the
// server lists.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "records/skins/RoomLobbySkin.h"

#include <map>
#include <span>

class HeadIcon;
class Score;

class RoomHomePage : public Node {
public:
    static constexpr char NAME[] = "home";

    explicit RoomHomePage(const RoomHomeSkin&);

    Signal<std::string_view> join;  // leads to the tables of that game
    Signal<> pwdjoin;               // leads to the keypad; no button on this page sends it

    void updateButtons(std::span<const GameEntry>);
    void update();  // shows the newest portrait and balance

private:
    const RoomHomeSkin& skin;
    HeadIcon* headIcon = nullptr;
    Score* balance = nullptr;
    std::map<std::string_view, Node*> buttons;  // by game
};
