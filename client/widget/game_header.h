// The bar across the top of every game. It shows the balance, the number of players online and the operator's notice,
// and has buttons for back, rules and settings. If the player has to wait long for the server, a turning icon replaces
// the coin beside the balance.
#pragma once

#include "client/widget/noticePane.h"
#include "client/widget/PictureButton.h"
#include "engine/motion/Steps.h"
#include "records/CountRule.h"
#include "records/skins/HeaderSkin.h"

#include <optional>

// Covers the theme's bar with a game's own colour, beneath the texts and buttons.
void dyeBar(Node& bar, Colour);

class game_header : public Node {
public:
    explicit game_header(const HeaderSkin&);

    // What the open game shows. It may hold back a win that the player hasn't seen yet. Without a header, the balance.
    static Money shownCredit();

    void setCredit(Money);
    Money getCredit() const { return credit; }
    // Counts a win into the balance; `show` gets the part of the win that is still to be counted.
    void gain(Scope& counting, Money won, Count, std::function<void(Money left)> show, Done);
    void enableBackBtn() { back->touchable(true); }
    void disableBackBtn() { back->touchable(false); }  // the button looks the same as before
    // Makes the back button grey, for a game whose rounds wait for the player: he may want to leave meanwhile.
    void greyBackBtn(bool on) { grey(*back, on); }
    void disableInfoBtn() { allow(*info, false); }  // for a game without a page of rules
    bool canLeave() const;                          // whether the player can press the back button now
    bool covered();
    // Shows the newest notice and the number of players. The number is red if it has fallen since `before`, or if
    // `before` is unknown; otherwise it is green.
    void setOnlineUserInfo(std::int64_t now, std::optional<std::int64_t> before);

protected:
    void build() override;

private:
    void buildButtons();
    void setPlayerTxt(std::int64_t players, bool counted = true);  // `counted`: whether a lobby has sent a number

    const HeaderSkin& skin;
    Money credit = 0;
    Text* balanceTxt = nullptr;
    Text* playerTxt = nullptr;
    Node* playersBox = nullptr;
    Image* playersFrame = nullptr;
    noticePane* notice = nullptr;
    Node *back = nullptr, *info = nullptr;
};
