// The first page of a lobby of stacked pages: the jackpot above the banners, a button for each kind of games, and the
// promotions that run.
#pragma once

#include "client/util/LobbyNews.h"
#include "client/widget/ClipButton.h"
#include "client/widget/lobby/RunningMeter.h"
#include "records/skins/promotions.h"
#include "records/skins/StackedSkin.h"

#include <span>
#include <vector>

class HomePage : public Node {
public:
    static constexpr char NAME[] = "HOME";

    HomePage(const HomeSkin&, std::span<const Promotion>, const LobbyNews& first);

    Signal<const WalletCategory&> categoryChosen;
    Signal<> liveChosen;

    void update(const LobbyNews&);  // updates the jackpot and the promotions
    void tick();                    // counts the jackpot up by one step

private:
    struct PromotionButton {
        const Promotion* promotion;
        Button* button;
    };

    void buildPromotions(std::span<const Promotion>);
    void buildCategories(std::span<const std::string> wallets);
    void buildJackpot(const std::optional<std::vector<std::string>>& banners);
    void showPromotions(std::span<const std::string> running);

    const HomeSkin& skin;
    RestartingMeter jackpot{20};                         // the step by which the shown amount grows
    Text *txtJackpot = nullptr, *txtJackpot2 = nullptr;  // the second shows the last two digits, which are smaller
    Node* activityCon = nullptr;                         // holds the buttons of the promotions
    std::vector<PromotionButton> promotionButtons;
    std::vector<Button*> row;  // promotions that run, from left to right
};
