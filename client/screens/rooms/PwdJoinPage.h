// A keypad on which the player enters the number of a private table.
#pragma once

#include "client/screens/rooms/RoomPage.h"

class Score;

class PwdJoinPage : public RoomPage {
public:
    static constexpr char NAME[] = "pwdjoin";

    explicit PwdJoinPage(const KeypadSkin&);

protected:
    void hidden() override { show(""); }

private:
    void press(int key);
    void show(std::string digits);

    const KeypadSkin& skin;
    Score& display;
    std::string entry;
};
