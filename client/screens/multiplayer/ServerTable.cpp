#include "client/screens/multiplayer/ServerTable.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/gameSetting.h"
#include "client/widget/messages.h"
#include "client/widget/popUp.h"
#include "client/widget/Tip.h"
#include "engine/display/Stage.h"
#include "engine/motion/Ticker.h"
#include "records/split.h"

namespace multiplayer {

namespace {

constexpr int mostUnseen = 200;  // events; if more wait to be shown, the server is broken

Moment sleptSoFar() { return Ticker::current().elapsed() - Ticker::current().now(); }

Node& overBackground(Node& table, const MultiplayerSpec& spec) {
    put(table, Placed{tablePicture(spec.background, spec.extent())}).touchable(true);
    return table.make<Node>();
}

// Numbers the paragraphs of the rules, makes them as large as the room allows, and spreads them over it.
void putRules(Node& into, std::string_view rules, const Area& room) {
    constexpr double column = 52, widestGap = 36;
    constexpr int largest = 27, smallest = 12;
    std::vector<Text*> paragraphs;
    for (const std::string_view words : split(rules, '\n')) {
        paragraphs.push_back(&into.make<Text>(words));
        paragraphs.back()->box(Text::Box::growsDown, {room.width - column});
    }
    const double gaps = double(paragraphs.size()) - 1;
    double taken = 0;
    for (int size = largest; size >= smallest; --size) {
        TextStyle style = styleOf({.size = {size}});
        style.wrap = true;
        taken = 0;
        for (Text* paragraph : paragraphs) {
            paragraph->style(style);
            taken += paragraph->textBounds().height;
        }
        if (taken + (gaps + 1) * size <= room.height) break;
    }
    const double gap = std::min(widestGap, (room.height - taken) / (gaps + 1));
    double y = room.y + (room.height - taken - gaps * gap) / 2;
    for (int number = 1; Text * paragraph : paragraphs) {
        const Rect ink = paragraph->textBounds();
        paragraph->at(room.x + column, y - ink.y);
        putWords(into, std::to_string(number++), {room.x + 14, y + ink.height / 2}, column, 40, 0xffe08a);
        y += ink.height + gap;
    }
}

}  // namespace

ServerTable::ServerTable(const MultiplayerSpec& spec)
    : spec(spec), scene(overBackground(*this, spec)), sleptBefore(sleptSoFar()) {
    putMenu();
    connection.received.connect(visitScope, [this](const Message& message) { receive(message); });
    connection.on_error.connect(visitScope, [this](const std::string& reason) {
        if (dismissedBy.empty()) cutOff(reason);
    });
}

void ServerTable::playMusic(std::string_view name) {
    if (std::exchange(music, name) == name) return;
    assets.soundManager.stopAllBgMusic();
    assets.soundManager.playBgMusic(assets.gameAssetsManager, name, SoundOf::game, 0, 0, endless);
}

void ServerTable::build() {
    playMusic(spec.music);
    Tip::show(*stage(), connectingScope, langTranslate("connectingserver") + "...", langTranslate("systemmsg"));
}

void ServerTable::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches)
        if (touch.phase == Touch::ended && &touch.target == children().front().get()) backgroundTouched();
}

// While the device slept, the server's time went on. So the messages that arrived meanwhile show more time than is
// left, and the client asks for the table again.
void ServerTable::noticeSleep() {
    const Moment slept = sleptSoFar();
    if (slept - std::exchange(sleptBefore, slept) >= ticksPerSecond) send(ask::look);
}

void ServerTable::receive(const Message& message) {
    const Event& event = message.event;
    noticeSleep();
    if (++unseenEvents > mostUnseen) return cutOff({});
    connectingScope.close();
    replyScope.renew();
    removeLoadingMC(*this);
    newestTable = message.table;
    if (event == news::mustQuit || event == news::unseated) dismissedBy = event.name;
    if (buyIn && (!newestTable.offer || newestTable.offer->id != buyIn->offer.id))
        std::exchange(buyIn, nullptr)->dispose();
    if (buyIn) buyIn->setEnd(newestTable.offer->until);
    buying = buying && buyIn && event != news::refused;
    if (event == news::bought) playSound(sfx::chips);
    if (event.seat == newestTable.seat) ownEventArrived(event);
    if (event == news::refused) {
        if (buyIn) buyIn->lock(false);
        if (buyIn && newestTable.seat == 0)
            std::exchange(buyIn, nullptr)->dispose();  // another player may have that seat
        refused(message.error);
    }
    events.then([this, message](const Done& done) {
        --unseenEvents;
        const bool played = std::exchange(shown, message).table.playing;
        const Fields data(shown.data), state = data["table"];
        read(state["match"], state["legal"], data);
        if (message.event.seat == mySeatIndex() || message.event == news::refused) unansweredTurn.reset();
        present(message.event);
        if (visitScope.closed()) return;
        const double seconds = secondsToShow(message.event);
        if (played && !table().playing) readingResult = visitScope.clock().after(seconds + secondsBeforeBuy, [] {});
        seconds > 0 ? void(visitScope.clock().after(seconds, done)) : done();
    });
    updateQuestion();
}

void ServerTable::present(const Event& event) {
    if (event == news::mustQuit || event == news::unseated) {
        const bool settled = event == news::mustQuit && !table().incomes.empty();
        visitScope.clock().after(settled ? secondsBeforeBuy : 0,
                                 [this] { leave(mustQuit() ? "insufficient_fund" : translate("unseated")); });
        return;
    }
    offerBuy(event);
    showEvent(event);
    back->enabled(mayLeave());
    if (!mayLeave()) withdraw(leaveQuestion);
}

void ServerTable::refused(const std::string& error) { showError(error); }

void ServerTable::sendMove(Json move) {
    send(ask::act, {{"turn", table().turn.id}, {"move", std::move(move)}});
    unansweredTurn = table().turn.id;
    replyScope.renew();
    replyScope.clock().after(apiManager::longWait, [this] {
        createLoadingMc(*this, centre());
        send(ask::look);  // the move may have got lost
    });
}

// ---- buying in

void ServerTable::offerBuy(const Event& event) {
    if ((event != news::seated && event != news::offer && event != news::welcome) || !mustBuy()) return;
    offerScope.renew();
    offerScope.clock().after(event == news::offer ? secondsBeforeBuy : 0, [this] { showBuy(); });
}

void ServerTable::showBuy(int seatindex) {
    if (buyIn || !newestTable.offer) return;
    buyIn = &make<BuyIn>(spec.extent(), *newestTable.offer, newestTable.stake, newestTable.balance);
    buyIn->bought.connect(visitScope, [this, seatindex](Money amount) {
        buying = true;
        send(ask::buy, {{"offer", buyIn->offer.id}, {"amount", amount}, {"seatindex", seatindex}});
        buyIn->lock(true);
    });
    buyIn->declined.connect(visitScope, [this] {
        std::exchange(buyIn, nullptr)->dispose();
        if (mustBuy()) leave();
    });

    // The player may top up before he buys in. The lobby hears of it first, so the client asks for the offer again, and
    // opens the dialog anew if the offer has changed.
    send(ask::look);
    const auto follow = [this, seatindex, shown = newestTable.balance, asked = Money(global.credit)]() mutable {
        if (!buyIn || buying || !newestTable.offer) return;
        if (newestTable.balance != shown || newestTable.offer->most != buyIn->offer.most) {
            const Money chosen = buyIn->chosen();
            std::exchange(buyIn, nullptr)->dispose();
            showBuy(seatindex);
            return buyIn->choose(chosen);
        }
        if (global.credit == asked) return;
        asked = global.credit;
        send(ask::look);
    };
    buyIn->scope().clock().after(0.1, follow, 0);
}

// ---- the menu

void ServerTable::putMenu() {
    constexpr double margin = 10;
    const double right = spec.extent().width - margin - settingButton.width;
    back = &putRoundButton(*this, backButton, {margin, margin}, [this] { askToLeave(); });
    back->goesOn(true);
    putRoundButton(*this, rulesButton, {right - margin - rulesButton.width, margin}, [this] { showRules(); });
    putRoundButton(*this, settingButton, {right, margin}, [this] { gameSetting::open(*this, nullptr, false); });
}

void ServerTable::showRules() {
    constexpr double margin = 44, top = 56, foot = 96;
    const Extent size{spec.extent().width - 60, spec.extent().height - 40};
    stage()->cancelInput();  // another finger may be shooting at fish
    auto& page = make<Node>();
    rules = NodeLink(&page);
    Node& panel = putDialog(page, spec.extent(), size, translate("rules_title"));
    const double guide = putGuide(panel, {margin, top, size.width - 2 * margin, size.height - top - foot});
    putRules(panel, translate("rules"),
             {margin, top + guide, size.width - 2 * margin, size.height - top - foot - guide});
    putButton(panel, Hue::calm, translate("close"), {size.width / 2 - 110, size.height - 86, 220, 62},
              [&page] { page.dispose(); });
}

// ---- leaving

void ServerTable::askToLeave() {
    warned = resultCounts();
    leaveQuestion =
        NodeLink(&Tip::confirmExit(*stage(), visitScope, translate(warned ? "ask_leave_hand" : "ask_leave"),
                                   translate("leave"), translate("stay"), visitScope.guard([this] { leave(); })));
}

// A hand counts even if the table doesn't show it yet, and so does a bet that the server hasn't confirmed yet.
bool ServerTable::resultCounts() const {
    return newestTable.playing && (!table().playing || awaitsReply() || hasStake());
}

// Asks anew once leaving has other consequences. Only a tap that could now cost the player something is ignored.
void ServerTable::updateQuestion() {
    Node* asked = leaveQuestion.get();
    if (!asked || visitScope.closed() || warned == resultCounts()) return;
    warned ? asked->dispose() : withdraw(leaveQuestion);
    askToLeave();
}

// The player may be about to tap in the dialog. That tap must not reach the table beneath.
void ServerTable::withdraw(const NodeLink& dialog) {
    Node* open = dialog.get();
    if (!open) return;
    stage()->shield(*open);
    open->dispose();
}

// If the connection breaks before the first message, the player may still have money on the table from an earlier
// visit.
void ServerTable::cutOff(const std::string& reason) {
    const bool mayHaveMoney = newestTable.stake > 0 ? newestTable.deposit > 0 || buying : reason != news::full;
    leave();
    // The server may notice the break a moment later than the client, and only then return the deposit.
    const Fn onward = afterError(reason);
    showMessage(langTranslate("systemmsg"),
                translateError(reason.empty() ? "game_disconnected" : reason) +
                    (mayHaveMoney ? "\n" + translateError("deposit_kept") : ""),
                onward ? onward : lobbyInfo.askNow);
}

void ServerTable::leave(std::string_view reason) {
    if (visitScope.closed()) return;
    visitScope.close();
    gameInfo.gameid = spec.id;
    backToLobby();
    if (!reason.empty()) Tip::showOK(reason, langTranslate("systemmsg"));
}

}  // namespace multiplayer
