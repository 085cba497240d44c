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

    // ---- The player's money: the server's balance, less what he has staked since and what he has won but not seen
    // yet. A game says only these two, and the header follows each new balance by itself. While `undecided` it stands
    // still, since the balance may include a result that the game hasn't read yet.
    Money getCredit() const { return credit; }
    static Money shownCredit();  // of the open game; without one, the balance
    std::function<bool()> undecided = [] { return false; };

    void lay(Money chips);   // all that lies on the table and that the server hasn't taken yet
    bool take(Money stake);  // what goes to the server with the request that is sent now; false: he has too little
    // Call this when a reply has been read. The server's balance then lacks all stakes and includes this win, but the
    // win stays hidden until it is counted. 0: nothing stays hidden.
    void hide(Money won);
    // Counts a part of the hidden win into the balance; `show` gets what is still to be counted of this part.
    void gain(Scope& counting, Money part, Count, std::function<void(Money left)> show, Done);
    std::function<void(Money counted)> adder();  // for a part that something else counts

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
    void followBalance();
    void showCredit();

    const HeaderSkin& skin;
    Money balance = 0, laid = 0, hidden = 0;  // `balance`: the server's, as far as the player may know it
    Money credit = -1;                        // what is shown
    Text* balanceTxt = nullptr;
    Text* playerTxt = nullptr;
    Node* playersBox = nullptr;
    Image* playersFrame = nullptr;
    noticePane* notice = nullptr;
    Node *back = nullptr, *info = nullptr;
};
