// The frame of a lobby with a personal centre: portrait, nickname, balance and notice above the pages; top-up, service,
// settings and the way back to the kinds of games below them.
#pragma once

#include "client/screens/stacked/LobbyBar.h"
#include "records/skins/PersonalBarSkin.h"

class Button;
class HeadIcon;
class Label;
class noticePane;

class PersonalBar : public LobbyBar {
public:
    explicit PersonalBar(const PersonalBarSkin& skin) : skin(skin) {}

    void update() override;
    void pageChanged(bool atHome, bool) override;

protected:
    void build() override;

private:
    void buildTop();
    void buildRow();
    void showNickname();

    const PersonalBarSkin& skin;
    HeadIcon* avatar = nullptr;
    Label* nickname = nullptr;
    Node *notice = nullptr, *row = nullptr;
    noticePane* noticeP = nullptr;
    Button* btnCat = nullptr;  // leads back to the categories on the home page
};
