// The player's portrait, and the list from which he chooses another.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"
#include "records/skins/AccountSkins.h"

class Button;

class HeadIcon : public Node {
public:
    HeadIcon(int number, const Area& at);

    int headNum() const { return number; }
    void headNum(int);  // a number without a portrait shows the first one

    Signal<>& tapped();  // the first call makes the icon a button

private:
    int number = 0;
    Image& portrait;
    Button* touch = nullptr;
};

// `chosen` is called when a tap selects another portrait.
void putAvatarList(Node& into, const AvatarListSkin&, int selected, std::function<void(int)> chosen);

// Until the server has replied, none of the pop-up's controls reacts. If the server accepts the portrait, icon and
// lobby show it.
void saveAvatar(Node& popUp, HeadIcon&, int number, Fn saved = {});
