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

// Adds a list of all portraits. `chosen` is called when the player taps another than the selected one.
void putAvatarList(Node& into, const AvatarListSkin&, int selected, std::function<void(int)> chosen);

// Asks the server to store the player's portrait. Until the reply comes, nothing in the pop-up can be touched. If the
// server accepts, the icon and the lobby show the new portrait.
void saveAvatar(Node& popUp, HeadIcon&, int number, Fn saved = {});
