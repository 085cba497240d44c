#include "tour/rough/Witness.h"

#include "client/global.h"
#include "client/Json.h"
#include "client/widget/game_header.h"
#include "client/widget/wallet/WalletWindow.h"
#include "engine/motion/Ticker.h"
#include "engine/ui/Alert.h"
#include "records/catalogue.h"
#include "tour/multiplayer/TableGuest.h"
#include "tour/reading.h"
#include "tour/rough/HiddenResults.h"

#include <algorithm>

Witness::Witness(World& world, ServerFaults& faults)
    : world(world), faults(faults), pagesOpened(World::browsed.size()) {
    world.afterTick = [this] { look(); };
}

Witness::~Witness() { world.afterTick = {}; }

void Witness::rest(double seconds) {
    restUntil([] { return false; }, seconds);
}

bool Witness::restUntil(const std::function<bool()>& reached, double seconds) {
    world.run(0.5);  // the player's last touch may lead away
    resting = true;
    const bool done = world.runUntil(reached, seconds);
    resting = false;
    return done;
}

void Witness::look() {
    const Money had = std::exchange(lastBalance, global.credit);  // the balance a tick ago, when the touch was made
    judgeRound();
    judgeTransfers();
    judgeOpenedPages();
    if (PopUps::of(world.stage).empty()) return;
    if (const Alert* message = world.find<Alert>()) judgeQuestion(*message);
    world.find([&](Node& node) {
        if (auto* message = dynamic_cast<Alert*>(&node)) judgeRefusal(*message, had);
        return false;
    });
}

// While a round that the player has paid for waits for the player's next move, nothing may take the player to another
// screen. The same holds until the player has seen what the round has won. A round that was left open on another screen
// doesn't count.
void Witness::judgeRound() {
    const std::string& screen = world.screen();
    must(!resting || busyIn.empty() || screen == busyIn, "the player is taken out of a round in " + busyIn);
    const bool held = world.server.isInRound("mira");
    if (std::exchange(seenIn, screen) != screen) leftOpen = held, unseen = 0;
    leftOpen = leftOpen && held;
    inRound = held && !leftOpen;
    const int now = faults.gameCalls();
    const bool answered = std::exchange(calls, now) != now;
    if (answered) {
        const auto [paid, won, refunded] = movedBy(world.server.ledger(), faults.latest().request);
        if (won > 0)
            unseen = faults.latestIsWhole() ? won : 0;
        else if (paid > 0)
            unseen = 0;  // the player has begun another round, which ends the last one's show
    }
    // Looking at every tenth tick is enough, since amounts stay on the screen for longer. One amount is gone sooner:
    // the win that the player takes from a double-up is shown before the reply comes, and counted away at once.
    const bool looks = unseen > 0 && (answered || world.stage.ticker().now() % 10 == 0);
    const auto* header = looks ? world.find<game_header>() : nullptr;
    // A jackpot and a win in the same round are shown as two amounts. Only the balance includes both.
    const bool counted = header && header->getCredit() == world.balance(screen);
    if (looks && (counted || showsAmount(world, unseen))) unseen = 0;
    busyIn = inRound || unseen > 0 ? screen : "";
}

// A web page may open only over a lobby. A live room may open only if it is the one that the player has chosen last.
void Witness::judgeOpenedPages() {
    if (World::browsed.size() == pagesOpened) return;
    pagesOpened = World::browsed.size();
    const std::string& page = World::browsed.back();
    must(!findGame(world.screen()), page + " opens over " + world.screen());
    const auto leadsTo = [&](const std::string& room) { return page.ends_with("/live/" + room); };
    must(page.find("/live/") == page.npos || std::ranges::any_of(rooms, leadsTo),
         page + " opens, though the player has chosen another room since");
}

// The amount of a transfer must be the amount that the player sees, or saw a tick ago: a second finger may close the
// window or raise the amount at the very moment in which the player confirms.
void Witness::judgeTransfers() {
    constexpr std::int64_t patience = 29 * ticksPerSecond;  // within this time the client itself repeats a request
    const auto* window = PopUps::of(world.stage).empty() ? nullptr : world.find<WalletWindow>();
    const Money before = std::exchange(toTransfer, window ? amountIn(window->txtTransfer->text()) : 0);
    const std::int64_t now = world.stage.ticker().now();
    for (const standin::Call& call : faults.take()) {
        actions.insert(call.action);
        if (call.module != "lobby") continue;
        const auto [last, first] = sent.try_emplace(call.request, now);
        if (!first && now - last->second < patience) continue;
        last->second = now;
        const standin::Json& fields = call.fields;
        if (fields.contains("platform")) {
            if (std::exchange(chosenAt, now) != now) rooms.clear();
            rooms.push_back(fields["platform"]);
        }
        if (!fields.contains("amount")) continue;
        const Money amount = fields["amount"];
        must(amount == before || amount == toTransfer,
             "the player confirms a transfer of " + shownMoney(amount) + " and sees " + shownMoney(before));
    }
}

void Witness::judgeQuestion(const Alert& message) {
    const auto* table = world.find<multiplayer::ServerTable>();
    const auto asks = [&](const char* question) { return message.words().message == multiplayer::translate(question); };
    const bool outdated = table && asks(multiplayer::hasStake(table->shownTable()) ? "ask_leave" : "ask_leave_hand");
    ticksOutdated = outdated ? ticksOutdated + 1 : 0;
    must(ticksOutdated < ticksPerSecond,
         "the question before leaving a table is wrong about what the hand can still cost the player");
}

// A message that the player can't afford something must be true. Each message is judged once, when it opens, since
// newer messages may cover it. The server's refusal may be older than a top-up, and at tables on the game server only
// the server decides; such messages aren't judged.
void Witness::judgeRefusal(Alert& message, Money had) {
    const std::string& words = message.words().message;
    const bool asServer = words == translateError("insufficient_fund");
    if (!asServer && words != langText("insufficientfunds")) return;
    std::erase_if(refusals, [](const NodeLink& one) { return !one.get(); });
    if (std::ranges::count(refusals, &message, &NodeLink::get) > 0) return;
    refusals.emplace_back(&message);
    const auto refused = [&](const std::string& action) {
        return field(world.server.lastReply(action), "error") == "insufficient_fund";
    };
    const bool byServer = asServer && std::ranges::any_of(actions, refused);
    must(byServer || !world.find<game_header>() || had < fortune,
         "a message says that the player has too little money, and he has " + shownMoney(had));
}
