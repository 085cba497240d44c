/*
 * Shows what the player may know of his money, along with the count of players and the notice. On
 * each tick `followBalance` takes over the server's balance, unless a result is pending, and
 * `showCredit` subtracts the chips laid and the win still hidden. A game calls `take` with its
 * request, `hide` when the reply has been read, and then `gain` or an `adder` to release the win
 * bit by bit. Between request and reply `undecided` must return true, or the next tick would
 * overwrite the deducted stake.
 */
#include "client/widget/game_header.h"

#include "client/countUp.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/gameSetting.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/Button.h"
#include "records/skins/walletCoins.h"

#include <algorithm>

namespace {

constexpr double barHeight = 70, boxGap = 5, boxPadding = 15;
constexpr Colour growing = 0x00ff06, shrinking = 0xff0000;

NodeLink latestHeader;

// Replaces the coin by the turning icon while the player has waited long for a reply.
void showWaitingIcon(Image& coin) {
    // The coin must already have a parent, which also holds the waiting icon.
    Node& header = *coin.parent();
    const Spot middle{coin.x() + coin.width() / 2, coin.y() + coin.height() / 2};
    const auto look = [&header, &coin, middle] {
        coin.visible(!apiManager::playerWaitsLong());
        coin.visible() ? removeLoadingMC(header) : createLoadingMc(header, middle);
    };
    header.scope().clock().after(0.1, look, 0);
}

}  // namespace

void dyeBar(Node& bar, Colour colour) {
    constexpr double rim = 4;  // the height of the theme's metal edge, which stays visible
    const auto pictures = bar.children();
    const Node& ground = *pictures.front();
    // The dye goes in before the second picture, so that it covers the ground but not what lies on
    // it. If there's no second picture, null puts it at the end. The bar needs at least one child.
    Node* above = pictures.size() > 1 ? pictures[1].get() : nullptr;
    auto& dye = bar.add(std::make_unique<Quad>(ground.width(), ground.height() - 2 * rim, colour), above);
    dye.at(ground.x(), ground.y() + rim);
    dye.alpha(0.72);
    dye.touchable(false);
}

game_header::game_header(const HeaderSkin& skin) : skin(skin) {}

Money game_header::shownCredit() {
    const auto* header = static_cast<game_header*>(latestHeader.get());
    return header ? header->credit : Money{global.credit};
}

void game_header::build() {
    latestHeader = NodeLink(this);
    put(*this, skin.bar, {0, 0, Stage::size.width, barHeight}).touchable(true);  // touches don't reach the game beneath
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    // This is a copy, since the skin is shared and only this header fills in the missing picture.
    Placed coin = skin.coin;
    if (!coin.picture) coin.picture = walletCoin(lobbyInfo.multiwallet ? lobbyInfo.gameCat : "");
    showWaitingIcon(put(*this, coin));
    if (skin.players) {
        playersBox = &make<Node>();
        playersFrame = &put(*playersBox, skin.playersFrame);
        put(*playersBox, skin.playersIcon);
    }
    buildButtons();

    // The texts lie above all pictures, so that one draw call draws them together.
    notice = &make<noticePane>(skin.notice);
    balanceTxt = &put(*this, skin.balance);
    followBalance();
    scope().clock().after(
        1. / ticksPerSecond, [this] { followBalance(); }, 0);
    if (!skin.players) return;
    playerTxt = &put(*this, *skin.players);
    // A count of 0 here means that no number has come yet, so the box stays hidden.
    setPlayerTxt(gameInfo.onlineUsers, gameInfo.onlineUsers != 0);
}

void game_header::buildButtons() {
    const auto button = [this](const TouchPictures& look, Fn tapped) {
        Node& made = putButton(*this, look, std::move(tapped));
        // `putButton` may make either kind of button, and both must still act when the finger is
        // lifted outside.
        if (auto* themed = dynamic_cast<Button*>(&made)) themed->look().mayEndOutside = true;
        if (auto* pictures = dynamic_cast<PictureButton*>(&made)) pictures->mayEndOutside = true;
        return &made;
    };
    back = button(skin.back, backToLobby);
    back->goesOn(true);
    info = button(skin.info, [] {
        if (gameInfo.guideDisplay) gameInfo.guideDisplay();
    });
    button(skin.settings, [this] { gameSetting::open(*this, skin.settingsPopUp, false); });
}

bool game_header::canLeave() const { return stage() && stage()->reachable(*back); }

bool game_header::covered() { return !stage() || !stage()->reachable(*this); }

void game_header::followBalance() {
    if (!undecided()) balance = global.credit;
    showCredit();
}

void game_header::showCredit() {
    const Money left = std::max<Money>(0, balance - laid);
    // With 300 hidden, a balance of 1900 shows 1600. If the balance falls to 200, nothing stays
    // hidden and 200 is shown, never a negative sum.
    if (left < hidden) hidden = 0;  // the player has moved out even some of what he has won
    const Money now = left - hidden;
    // This runs on each tick, so the text is laid out again only when the sum changes. `credit`
    // starts at -1, which makes the first call write even a 0.
    if (std::exchange(credit, now) != now) showFitted(*balanceTxt, skin.balance, shownMoney(now));
}

void game_header::lay(Money chips) {
    laid = chips;
    followBalance();
}

bool game_header::take(Money stake) {
    // This also drops the laid chips and reads the server's balance anew, even if the stake is
    // then refused.
    hide(0);  // whoever stakes again has seen what he had won
    if (credit < stake) return false;
    balance -= stake;
    showCredit();
    return true;
}

void game_header::hide(Money won) {
    balance = global.credit;
    laid = 0;
    hidden = won;
    showCredit();
}

std::function<void(Money)> game_header::adder() {
    return [this, added = Money{0}](Money counted) mutable {
        // `counted` is the running total, so only its growth is taken off: calls with 10 and 30
        // release 10 and then 20. Each part needs its own adder, because `added` starts at 0. The
        // limit matters if `showCredit` has already cleared `hidden`.
        hidden = std::max<Money>(0, hidden - (counted - std::exchange(added, counted)));
        showCredit();
    };
}

void game_header::gain(Scope& counting, Money part, Count count, std::function<void(Money)> show, Done done) {
    const auto moved = [=, add = adder()](Money so) {
        // If `fall` is 10 and `gain` is 5, 30 counted of 100 adds 15 to the balance. The last step
        // passes the whole part, so nothing stays hidden through a difference in pace or rounding.
        show(part - so);
        add(so < part ? so / count.fall * count.gain : part);
    };
    countUp(counting, part, count.fall, moved, std::move(done));
}

// The box gets wider with the number of players, and the notice gets the rest of the width.
void game_header::setPlayerTxt(std::int64_t players, bool counted) {
    const bool shown = counted && (players >= 0 || !skin.hidesNegativePlayers);
    playersBox->visible(shown);
    playerTxt->visible(shown);
    playerTxt->text(std::to_string(players));

    const Rect ink = playerTxt->textBounds();
    const double left = playersFrame->x();
    playersFrame->width(std::max(skin.playersFrame.size.width, playerTxt->x() + ink.right() + boxPadding - left));
    const Area& frame = skin.notice.frameAt;
    notice->stretch(shown ? left + playersFrame->width() + boxGap : left, frame.x + frame.width);
}

void game_header::setOnlineUserInfo(std::int64_t now, std::optional<std::int64_t> before) {
    notice->update();
    if (!playerTxt) return;
    playerTxt->colour(before && now >= *before ? growing : shrinking);
    setPlayerTxt(now);
}
