// The bar across the top of every game: balance, players online, notice, and the buttons for back, rules and settings.
// The coin beside the balance turns while the player waits for the server.
#pragma once

#include "client/widget/noticePane.h"
#include "client/widget/PictureButton.h"
#include "engine/motion/Steps.h"
#include "records/CountRule.h"
#include "records/skins/HeaderSkin.h"

#include <optional>

// Lays a game's own colour over the theme's bar, beneath the texts and buttons.
void dyeBar(Node& bar, Colour);

class game_header : public Node {
public:
    explicit game_header(const HeaderSkin&);

    void setCredit(Money);
    Money getCredit() const { return credit; }
    // Counts a win into the balance; `show` gets the part of the win that is still to be counted.
    void gain(Scope& counting, Money won, Count, std::function<void(Money left)> show, Done);
    void enableBackBtn() { back->touchable(true); }
    void disableBackBtn() { back->touchable(false); }  // its look doesn't change
    bool leadsBack() const;                            // whether a touch reaches the back button now
    bool covered();
    // The number of players is green while it grows, else red. Brings the notice up to date, too.
    void setOnlineUserInfo(Money now, std::optional<Money> before);

protected:
    void build() override;

private:
    void buildButtons();
    void setPlayerTxt(Money players, bool counted = true);  // `counted`: a lobby has sent the number

    const HeaderSkin& skin;
    Money credit = 0;
    Text* balanceTxt = nullptr;
    Text* playerTxt = nullptr;
    Node* playersBox = nullptr;
    Image* playersFrame = nullptr;
    noticePane* notice = nullptr;
    Node* back = nullptr;
};
