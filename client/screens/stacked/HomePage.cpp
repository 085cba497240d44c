/*
 * Builds a lobby's home page once from its skin and the first news, then keeps the jackpot and the
 * promotions up to date. `update` gives the jackpot a new target and chooses which promotion
 * buttons show, while `tick` moves the shown amount on by one step. Later news doesn't move the
 * categories or change the banners, since both are set up in the constructor alone.
 */
#include "client/screens/stacked/HomePage.h"

#include "client/parameters/lobbyInfo.h"
#include "client/screens/stacked/GameCats.h"
#include "client/widget/bonus/openBonus.h"
#include "client/widget/lobby/Banner.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/put.h"

#include <algorithm>

namespace {

// Small amounts are filled up with zeros: 20 is shown as 0000000 and 20.
constexpr std::size_t leastDigits = 7;

// The button of one category of games. The tassels below its poster take no touches.
class KindButton : public ClipButton {
public:
    explicit KindButton(const WalletCategory& kind) : ClipButton(kind.poster), reach(kind.button.size) {
        look().pressedScale = 1.1;
        look().hoveredScale = 1.03;
        clip().touchable(false);
    }

protected:
    // The size comes from `kind.button`, not from the taller clip, which keeps the tassels out of
    // the area.
    Rect touchArea() const override { return {0, 0, reach.width, reach.height}; }

private:
    const Extent reach;
};

}  // namespace

HomePage::HomePage(const HomeSkin& skin, std::span<const Promotion> promotions, const LobbyNews& first) : skin(skin) {
    buildPromotions(promotions);
    buildCategories(first.wallets);
    if (skin.jackpot.panel.picture) buildJackpot(first.banners);
    if (skin.live && lobbyInfo.showLiveC) putButton(*this, skin.live, [this] { liveChosen(); });
    // Both calls need the nodes built above. The first `tick` also fills in the digits, so the
    // page doesn't start with an empty meter.
    update(first);
    tick();

    if (!loginResultInfo.getBoolean("showlist")) return;
    // This must follow `update`, which has hidden the promotions that don't run. Sending `tapped`
    // takes the same path as a real tap.
    for (const auto& [promotion, button] : promotionButtons)
        if (promotion->opensItself && button->visible()) button->tapped();
}

void HomePage::buildPromotions(std::span<const Promotion> promotions) {
    activityCon = &make<Node>();
    for (const Promotion& promotion : promotions) {
        Button& button =
            promotion.still ? putGrowing(*activityCon, promotion.still) : activityCon->make<ClipButton>(promotion.icon);
        button.look().pressedScale = skin.promotions.pressedScale;
        // The handler refers to the element of the span, and `promotionButtons` points to it, so
        // the promotions must outlive the page.
        button.tapped.connect(scope(), [this, &promotion] {
            if (skin.promotions.clicks) clickSound();
            openBonus(*promotion.bonus, scope());
        });
        promotionButtons.push_back({&promotion, &button});
    }
}

void HomePage::buildCategories(std::span<const std::string> wallets) {
    for (const auto& [category, at] : GameCats::layoutGameCatBtns(skin, wallets)) {
        Button& button = category->poster ? make<KindButton>(*category)
                                          : putGrowing(*this, {.up = category->button, .pressedScale = 0.95});
        button.at(at.x, at.y);
        // A category without a wallet has no games to open, so its button is only a picture.
        button.touchable(!category->wallet.empty());
        button.tapped.connect(scope(), [this, category = category] {
            clickSound();
            categoryChosen(*category);
        });
    }
}

void HomePage::buildJackpot(const std::optional<std::vector<std::string>>& banners) {
    const JackpotPanel& look = skin.jackpot;
    Node& panel = make<Node>();
    panel.at(look.panel.at.x, look.panel.at.y);
    const Area whole{0, 0, look.panel.picture.size.width, look.panel.picture.size.height};
    put(panel, look.panel.picture, whole);
    put(panel, look.bulbs, whole, scope().clock());
    txtJackpot = &put(panel, look.digits);
    txtJackpot2 = &put(panel, lastDigitsBeside(look.digits, look.lastDigits));

    auto& banner = panel.make<Banner>(Size{look.banner.width, look.banner.height});
    banner.at(look.banner.x, look.banner.y);
    if (banners) banner.update(*banners);
}

void HomePage::update(const LobbyNews& news) {
    // This sets only the target. The digits change with the next `tick`.
    jackpot.retarget(news.jackpot);
    showPromotions(news.promotions);
}

void HomePage::tick() {
    // Without a jackpot panel neither text exists. `buildJackpot` sets both, so one check is
    // enough.
    if (!txtJackpot) return;
    jackpot.tick();
    const auto [large, small] = meterDigits(jackpot.shown(), leastDigits);
    showFitted(*txtJackpot, skin.jackpot.digits, large);
    txtJackpot2->text(small);
}

void HomePage::showPromotions(std::span<const std::string> running) {
    const PromotionRow& look = skin.promotions;
    // With a fixed order the row is rebuilt in the skin's order each time. Otherwise running
    // promotions keep their places and new ones join at the right: if A leaves the row A, B and
    // comes back, the row is B, A.
    if (look.fixedOrder) row.clear();
    for (const auto& [promotion, button] : promotionButtons) {
        const bool runs = std::ranges::count(running, promotion->bonus->id) > 0;
        button->visible(runs);
        if (!runs)
            std::erase(row, button);
        else if (std::ranges::count(row, button) == 0)
            row.push_back(button);
    }
    // An empty row would leave `length` at minus the gap, which gives no usable scale.
    if (row.empty()) return;

    // Starting at minus one gap puts the first button at 0. With a gap of 10 and two buttons 100
    // wide, they lie at 0 and 110, and `length` ends at 210.
    double length = -look.gap;
    for (Button* button : row) {
        button->x(length + look.gap);
        length = button->x() + button->width();
    }
    // A row that is too long shrinks and a short one isn't enlarged: 210 in a width of 105 gives
    // 0.5.
    const double scale = std::min(1., look.at.width / length);
    activityCon->scale(scale);
    activityCon->at(look.at.x + (look.side == Side::Right ? look.at.width - length * scale : 0), look.at.y);
}
