// The first page of a lobby of stacked pages: the jackpot above the banners, a button for each kind of games, and the
// promotions that run.
#pragma once

#include "client/Json.h"
#include "client/widget/ClipButton.h"
#include "records/skins/promotions.h"
#include "records/skins/StackedSkin.h"

#include <vector>

class HomePage : public Node {
public:
    static constexpr char NAME[] = "HOME";

    HomePage(const HomeSkin&, std::span<const Promotion>, const Json& first);

    Signal<const WalletCategory&> categoryChosen;
    Signal<> liveChosen;

    void update(const Json& reply);  // the jackpot and the promotions
    void tick();                     // one step of the jackpot

private:
    struct Offer {
        const Promotion* promotion;
        Button* button;
    };

    void buildPromotions(std::span<const Promotion>);
    void buildCategories(const Json& wallets);
    void buildJackpot(const Json& advertise);
    void showPromotions(const Json& market);

    const HomeSkin& skin;
    Money currJackpotAmt = 0;
    Text *txtJackpot = nullptr, *txtJackpot2 = nullptr;
    Node* activityCon = nullptr;
    std::vector<Offer> offers;
    std::vector<Button*> row;  // those that run, from left to right
};
