// A pop-up with the player's account: one page for portrait and nickname, and one for the password.
#pragma once

#include "client/widget/account/DroppingPopUp.h"
#include "engine/ui/ToggleGroup.h"

class PageStack;
class Text;
class TextInput;

class PersonalCenter : public DroppingPopUp {
public:
    explicit PersonalCenter(const PersonalCenterSkin&);

protected:
    void build() override;

private:
    void buildPersonalPage(Node& page);
    void putTab(const PersonalCenterSkin::Tab&);
    void turnToTab();
    void edit(bool);
    void saveNickname();

    const PersonalCenterSkin& skin;
    ToggleGroup tabs;
    Scope editing;
    Image* title = nullptr;
    PageStack* pages = nullptr;
    TextInput* nickname = nullptr;
    Text* hint = nullptr;
    Node *editBtn = nullptr, *saveBtn = nullptr;
};
