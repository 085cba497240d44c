// The player's portrait, and the list from which the player chooses another.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"
#include "records/skins/AccountSkins.h"

class Button;

class HeadIcon : public Node {
public:
    HeadIcon(int number, const Area& at);

    int headNum() const { return number; }
    void headNum(int);  // an unknown number shows the first portrait

    Signal<>& tapped();  // the first call turns the icon into a button

private:
    int number = 0;
    Image& portrait;
    Button* button = nullptr;
};

// Adds a list of all portraits. The server stores the one that the player taps. If it accepts, the icon and the lobby
// show the new portrait.
void putAvatarList(Node& into, const AvatarListSkin&, int selected, HeadIcon&, Fn saved = {});
