/*
 * Drives a simulated player through a visit to a multiplayer table and checks the client against
 * the server on the way. `play()` sets the order: a missed offer, a second player seated straight
 * on the server, the rules, the game's own `playGame()`, then leaving, logging out and being
 * refused. Money is checked by comparing the player's balance and the deposit held by the table
 * before and after a step. The lookups further down find buttons, pictures and texts on the
 * screen, and tie them to seats by measuring from the plate positions in the game's record.
 */
#include "tour/multiplayer/TableGuest.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/text/Text.h"
#include "engine/ui/Alert.h"
#include "operator/multiplayer/GameServer.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/multiplayer/MultiplayerSpec.h"
#include "records/split.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace multiplayer {

// Returns a reference into `list`, so the list must outlive the result. A seat without an entry
// gets one shared null value, which callers can pass on to `field`.
const Json& entryOf(const Json& list, int seatindex) {
    static const Json none;
    const auto found =
        std::ranges::find_if(list, [&](const Json& entry) { return numberOf(field(entry, "seatindex")) == seatindex; });
    return found == list.end() ? none : *found;
}

static bool isLabel(const Node& node) {  // whether the node belongs to a button
    for (const Node* holder = &node; holder; holder = holder->parent())
        if (dynamic_cast<const Button*>(holder)) return true;
    return false;
}

Names namesIn(const Json& list) { return listOf(list).get<Names>(); }

Names cardsIn(const Json& list) {
    Names pictures = namesIn(list);
    std::ranges::transform(pictures, pictures.begin(), cardPicture);
    return pictures;
}

// A player who has folded, or a table without a running hand, has no stake. Otherwise the answer
// depends on whether the game has a banker.
bool hasStake(const Json& table) {
    const Json &seat = field(table, "seatindex"), &match = field(table, "match"), &banker = field(match, "banker");
    const Json& own = entryOf(listOf(field(match, "players")), int(numberOf(seat)));
    if (!flagOf(field(table, "playing")) || flagOf(field(own, "folded"))) return false;
    // Without a banker every hand that isn't folded counts, and the banker himself stands against
    // all others. `banker` may be a bare seat number or an object with a `seatindex`, so both
    // forms are compared.
    if (banker.is_null() || banker == seat || field(banker, "seatindex") == seat) return true;
    // Against a banker only money laid down counts. With a `bettotal` of 0 and zones holding 0, 20
    // and 0 of the player's own, the sum is 20 and there is a stake; without the 20 there is none.
    Money bets = numberOf(field(own, "bettotal"));
    for (const Json& zone : listOf(field(match, "betstake", "betzones"))) bets += numberOf(zone.at("own"));
    return bets > 0;
}

void TableGuest::play() {
    visit.login();
    script("win");
    // Another player takes the first seat. If the client's player sat there, a client that mixes up the player's own
    // seat with the first would not be noticed.
    const Json missed = missOffer();
    // The stake and table number come from the table just missed, so that the other player waits
    // at that table when the client returns.
    seatAnother(missed.at("tableid"), missed.at("stake"));
    enter();
    visit.savePicture("entry");
    must(world.tapPicture(rulesButton.key), "there are no rules");
    world.run(0.3);
    visit.savePicture("rules");
    const std::string rules = translate("rules");
    for (const std::string_view paragraph : split(rules, '\n'))
        must(world.sees(paragraph), "the rules show another text");
    judgeRules();
    press(translate("close"));
    world.run(0.4);  // until the controls beneath the rules take touches again

    playGame();
    leave();
    logOut();
    sentAway();
}

// ---- the steps of a visit

void TableGuest::seatAnother(const Json& tableid, const Json& stake) {
    // This player has no client: the session, the ticket and the join message go directly to the
    // servers. The message ends in a newline because the game server's messages are separated by
    // lines.
    const std::string session = world.server.openSession("linh");
    world.server.withGameServer([&](standin::multiplayer::GameServer& games, auto now) {
        const std::string ticket =
            games.ticketFor({{"linh", "Linh", "player linh", 5}, session, visit.screen, tableid, stake}, now);
        games.received(games.opened(now), Json{{"event", "join"}, {"data", {{"ticket", ticket}}}}.dump() + "\n", now);
    });
    world.run(0.2);
}

void TableGuest::goToTable() {
    world.run(0.4);  // a tile takes no touch right after a message above it was closed
    must(enterByTile(world, visit.screen), "the game's tile can't be reached");
    // `atTable()` must come first, since `table()` fails while no table is on the screen. The
    // table then counts as open only once it has received its data.
    must(world.runUntil([this] { return atTable() && table().is_object(); }, 60), "the game doesn't open");
    world.run(0.5);
}

void TableGuest::enter() {
    goToTable();
    must(assets.soundManager.isBgSndPlaying(spec().music), "the game's music doesn't play");
    // A deposit that is still at the table means that the player is already seated, and there is
    // no offer to accept.
    if (world.deposits() == 0) sitDown();
}

void TableGuest::sitDown() {
    world.run(0.4);  // until an offer that comes by itself takes touches
    // Taken before the purchase, so that the fall in the balance can be compared with the price.
    // With a `maxbuy` of 500, a balance of 2000 must become 1500 while the deposit becomes exactly
    // 500.
    const Money before = balance();
    if (!std::exchange(satDown, true)) visit.savePicture("buy-in");
    const Money most = numberOf(field(table(), "buy", "maxbuy"));
    press(world.written(most));
    // The button just pressed bears the same amount, so texts on buttons are left out. Otherwise
    // this check would pass whatever the dialog shows as chosen.
    must(world.sees(world.written(most), [](const Node& node) { return !isLabel(node); }),
         "another buy-in is shown than was chosen");
    press(translate("sitdown"));
    must(before - balance() == most && world.deposits() == most && world.sees(world.written(most)),
         "the buy-in isn't paid, or isn't shown");
}

void TableGuest::leave() {
    world.run(4);
    must(world.tapPicture(backButton.key) || tryToPress(translate("leave")), "there is no way back");
    world.run(0.3);
    // Some departures need no confirmation. If there is a question, its wording must agree with
    // `hasStake`, judged on the table as it is at that moment.
    if (world.find<Alert>()) {
        // When a hand begins, the player is asked anew, and for a moment no button takes a touch.
        world.runUntil([&] { return buttonOf(translate("leave")) != nullptr; }, 1);
        must(labelled(world, translate(hasStake(table()) ? "ask_leave_hand" : "ask_leave")),
             "the question before leaving is the wrong one");
        press(translate("leave"));
    }
    must(!atTable(), "the player can't leave");
    // A deposit paid back at once makes `waitUntilPaid` return 0, and then no message is expected
    // in the lobby.
    hearOfReturn(waitUntilPaid());
}

void TableGuest::logOut() {
    enter();
    // Brings the player into the middle of the game, so that the logout happens there and not
    // between two games.
    joinIn();
    backToLogin();
    // The refund is awaited while the player is logged out. Its message can therefore be looked
    // for only after the next login.
    const Money returned = waitUntilPaid();
    visit.login();
    hearOfReturn(returned);
}

void TableGuest::cutConnection() {
    world.connections.cut();
    world.run(0.5);
    must(!atTable() && world.screen() == brandOf(global.country).lobbyId, "a broken line doesn't lead to the lobby");
    must(world.sees(errorText("game_disconnected")) && world.sees(errorText("deposit_kept")),
         "no message says why, and that the player's money is safe");
    visit.savePicture("cut off");
    press("OK");
    world.run(0.4);
}

// Lets the time to buy in pass, and returns the table as it was before. A player who only watches has no seat to lose,
// and simply leaves.
Json TableGuest::missOffer() {
    goToTable();
    // A copy, because the table leaves the screen before the caller needs its number and stake.
    const Json seen = table();
    if (seen.at("seatindex") == 0) return leave(), seen;
    const std::string reason = translate("unseated");
    must(world.runUntil([&] { return world.sees(reason); }, 31) && !atTable(),
         "a missed buy-in doesn't send the player to the lobby with its reason");
    world.run(0.5);
    press("OK");
    return seen;
}

void TableGuest::sentAway() {
    // Withdraws everything but 101. The tile must still open afterwards, because the refusal is
    // expected only on the way to the table.
    world.server.transact("mira", {"withdrawal", balance() - 101, world.walletOf(visit.screen)});
    must(world.runUntil([this] { return world.find<Alert>() != nullptr; }, 10) && world.tap("OK"),
         "no message reports the withdrawal");
    must(enterByTile(world, visit.screen), "the game's tile can't be reached");
    must(world.runUntil([this] { return world.sees(errorText("insufficient_fund")); }, 60) && !atTable(),
         "too little money doesn't send the player to the lobby with its reason");
}

// Waits until the table has paid the player who has left. If a hand went on without the player, returns what was left
// of the deposit at its end.
Money TableGuest::waitUntilPaid() {
    world.run(0.2);
    // 0 stands for a deposit that came back without delay, not for an empty one. Only a later
    // payment is measured: if 420 of a deposit of 500 are left when the hand ends, the result is
    // 420.
    if (world.deposits() == 0) return 0;
    const Money before = balance();
    must(world.runUntil([this] { return world.deposits() == 0; }, longestHand), "the player's deposit never returns");
    return balance() - before;
}

void TableGuest::hearOfReturn(Money returned) {
    if (returned == 0) return;
    must(world.runUntil([&] { return world.sees(world.newsOf("refund", returned)); }, 10),
         "the lobby doesn't tell the player what has returned from the table");
    visit.savePicture("returned");
    press("OK");
}

// ---- what the player does and sees

const Json& TableGuest::table() const {
    // Steps that let time pass and compare the table afterwards must copy it first, as the screen
    // may show another one by then.
    must(atTable(), "the player isn't at the table any more");
    return world.find<ServerTable>()->shownTable();
}

// A button that exists but can't be reached, for example beneath a dialog, counts as missing.
Button* TableGuest::buttonOf(const std::string& label) const {
    return dynamic_cast<Button*>(world.find([&](Node& node) {
        auto* one = dynamic_cast<Button*>(&node);
        return one && one->label() == label && world.stage.reachable(*one);
    }));
}

bool TableGuest::tryToPress(const std::string& label) {
    Button* button = buttonOf(label);
    if (!button || !world.stage.tap(*button)) return false;
    world.run(0.1);
    return true;
}

void TableGuest::press(const std::string& label) { must(tryToPress(label), "there is no button " + label); }

void TableGuest::tapAt(Point at) { world.tapOn(at, 1, 0.05); }

// Compares textures and not names, so any image that shows this picture is found.
Node* TableGuest::find(std::string_view picture, const Where& place) const {
    const Texture wanted = assets.gameAssetsManager.texture(picture);
    const auto isIt = [&](Node& node) {
        const auto* image = dynamic_cast<Image*>(&node);
        return image && image->texture() == wanted;
    };
    return world.find(isIt, place);
}

// Only a gain gets its sign here; `written` provides the rest of the text, also for losses and for
// 0.
bool TableGuest::showsIncome(Money income, const Where& place) const {
    return showsColoured((income > 0 ? "+" : "") + world.written(income), income, place);
}

bool TableGuest::showsColoured(const std::string& words, Money income, const Where& place) const {
    const auto isIt = [&](Node& node) {
        const auto* text = dynamic_cast<const Text*>(&node);
        if (!text || text->text() != words || !inSight(node, middleOf(node))) return false;
        const auto colour = std::uint32_t(text->style().colour);
        // Compares the green byte with the red one. 0x20c040 has more green (0xc0 against 0x20)
        // and fits a win; 0xc02020 fits a loss. An income of 0 may have any colour.
        return income == 0 || (income > 0) == ((colour >> 8 & 0xff) > (colour >> 16 & 0xff));
    };
    return world.find(isIt, place);
}

// The search function returns false even for a match, so that the search goes on through all nodes
// instead of stopping at the first. An empty `place` sets no limit.
int TableGuest::count(std::string_view picture, const Where& place) const {
    int seen = 0;
    const Texture wanted = assets.gameAssetsManager.texture(picture);
    world.find([&](Node& node) {
        const auto* image = dynamic_cast<Image*>(&node);
        seen += image && image->texture() == wanted && (!place || place(node));
        return false;
    });
    return seen;
}

void TableGuest::mustLie(const Names& pictures, const Where& place, const std::string& whose) const {
    if (pictures.empty()) return;
    // Only the middle picture is tied to the place, because the ends of a long row may be nearer
    // to another plate. The others must share its parent node. Of five pictures the third is the
    // middle, of two the second.
    const Node* middle = find(pictures[pictures.size() / 2], place);
    must(middle, whose + " " + pictures[pictures.size() / 2] + " doesn't lie there");
    for (const std::string& picture : pictures)
        must(shows(picture, in(*middle->parent())), whose + " " + picture + " lies elsewhere");
}

// ---- which seat something belongs to

const MultiplayerSpec& TableGuest::spec() const {
    return *std::get<const MultiplayerSpec*>(findGame(visit.screen)->spec);
}

// Somebody who only watches has seat 0, which is no real seat; the first place then belongs to
// seat 1.
int TableGuest::firstSeat() const { return std::max(1, int(numberOf(field(table(), "seatindex")))); }

// Counts the seats round the table from the first one. With five seats and first seat 4, seat 4
// gets place 0, seat 5 place 1 and seat 1 place (1 - 4 + 5) % 5 = 2. Adding `seats` keeps the
// remainder from being negative.
std::size_t TableGuest::placeOf(const Json& seatindex) const {
    const int seats = spec().seats;
    return std::size_t((seatindex.get<int>() - firstSeat() + seats) % seats);
}

Where TableGuest::nearest(const Json& seatindex, const Distance& distance) const {
    const auto& places = spec().places;
    const Spot plate = places.at(placeOf(seatindex));
    const Node& screen = *world.find<ServerTable>();
    // The result refers to the table's screen, so it must be used before that screen closes.
    return [=, &places, &screen](const Node& node) {
        if (isLabel(node)) return false;
        const Point thing = screen.toOwn(middleOf(node));
        // A thing equally far from two plates belongs to both seats, since an equal distance is
        // enough.
        return std::ranges::all_of(places,
                                   [&](Spot other) { return distance(plate, thing) <= distance(other, thing); });
    };
}

Where TableGuest::at(const Json& seatindex) const {
    return nearest(seatindex, [](Spot plate, Point thing) {
        // Measures from the plate's edge and not from its middle, so anything above the plate has
        // distance 0. For a plate 100 wide, a thing 70 to the side of its middle is 20 away.
        const auto beyond = [](double distance, double size) { return std::max(0., std::abs(distance) - size / 2); };
        return std::hypot(beyond(thing.x - plate.x, seatPlate.size.width),
                          beyond(thing.y - plate.y, seatPlate.size.height));
    });
}

Where TableGuest::before(const Json& seatindex) const {
    const auto direction = [table = spec().extent()](double x, double y) {
        // Both axes are scaled to the table's size before the angle is taken, so a wide table is
        // treated like a square one. The corner of a table of 800 by 400 lies at 45 degrees, not
        // at about 27.
        return std::atan2(y / table.height - 0.5, x / table.width - 0.5);
    };
    // `remainder` takes the shorter way round: directions of 170 and -170 degrees are 20 degrees
    // apart, not 340.
    return nearest(seatindex, [direction](Spot plate, Point thing) {
        return std::abs(
            std::remainder(direction(thing.x, thing.y) - direction(plate.x, plate.y), 2 * std::numbers::pi));
    });
}

// Unlike `at`, which gives everything on the screen to some seat, this accepts only what lies
// within 30 units of the plate's edges.
bool TableGuest::liesAtPlate(const Json& seatindex, const Node& thing) const {
    constexpr double reach = 30;
    const Spot plate = spec().places.at(placeOf(seatindex));
    const Point from = world.find<ServerTable>()->toOwn(middleOf(thing));
    return std::abs(from.x - plate.x) < seatPlate.size.width / 2 + reach &&
           std::abs(from.y - plate.y) < seatPlate.size.height / 2 + reach;
}

Money TableGuest::balance() const { return world.balance(visit.screen); }

void TableGuest::script(const std::string& outcome) {
    world.server.follow({.module = "table", .action = "deal", .outcome = outcome});
}

}  // namespace multiplayer
