/*
 * Plays hands at a table and judges each state that the client shows. Messages from the server are
 * queued as they arrive, and `watchNews`, run after every tick, matches them with the table on the
 * screen to judge how an event begins. During a hand `playHand` waits for the player's turn while
 * `follow` judges seats and other players' moves, then makes the move that the server's robot
 * suggests. Subclasses supply the moves and the game's own checks. `playGame` puts the hands in
 * order, and `visitMultiplayer` picks the visit that belongs to the screen.
 */
#include "tour/multiplayer/TableVisit.h"

#include "client/global.h"
#include "engine/text/Text.h"
#include "engine/ui/Alert.h"
#include "operator/multiplayer/GameServer.h"
#include "records/Brand.h"
#include "tour/countChecks.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <set>
#include <sstream>

using standin::multiplayer::GameServer;

namespace multiplayer {

// Declares one `visit` for each game in the list: an entry `x` gives `x_tour::visit`. The same
// list is read again at the end of the file to choose among them, so each entry needs a
// definition.
#define EACH(game)          \
    namespace game##_tour { \
        void visit(Visit&); \
    }
#include "tour/multiplayer/games.list"
#undef EACH

void TableVisit::playGame() {
    // Buying in only moves money from the balance to the deposit, so the sum changes by the hands'
    // incomes alone. From 1000 + 500, a win of 50 and a loss of 30 must lead to 1520.
    const Money start = balance() + world.deposits();
    // The order matters: the first hand follows the script set in `play()`, and its argument
    // prepares the second hand, which must be lost.
    const Money won = playHand("lose"), lost = playHand("");
    must(won > 0 && lost < 0, "the hands don't end as they were dealt");
    must(balance() + world.deposits() == start + won + lost, "the hands pay other incomes than they showed");
    timeOut();
    breakAndRejoin();
}

void TableVisit::beReady() { tryToPress(translate("imback")); }

// Returns at once if a hand is already running. Otherwise it tries about once a second, for at
// most 600 rounds.
void TableVisit::nextHand() {
    for (int seconds = 0; !playing(); ++seconds) {
        must(seconds < 600 && atTable(), "no hand begins");
        // Comes before the buttons are pressed, because they may close the dialog with the
        // incomes.
        judgeSpoils();
        // A player whose seat must be paid for again gets the buy-in dialog; anyone else only says
        // that he is ready.
        world.find<BuyIn>() ? sitDown() : beReady();
        world.run(1);
    }
}

// Judges another player's move once its cards or chips have come to rest on the screen. A deal takes longer, and isn't
// judged.
void TableVisit::follow() {
    constexpr int atRest = ticksPerSecond * 4 / 5;
    if (table() != followed) {
        // `followed` is still the table before the change here. If no hand was running then, this
        // change is the deal, and the counter starts at `atRest`. The next tick takes it past that
        // value, so the equality below never holds for this table. At 60 ticks a second `atRest`
        // would be 48.
        ticksShown = flagOf(field(followed, "playing")) ? 0 : atRest;
        followed = table();
        judgeSeats();
    } else if (++ticksShown == atRest && playing() && !table().contains("legal")) {
        // Reached once for each table, and not when it is the player's own turn; `playHand` calls
        // `judge()` for that.
        judgeOthersMove();
    }
}

void TableVisit::judgeSeats() {
    const Json& players = field(table(), "match", "players");
    const bool running = table().at("status") == "playing";
    must(!running || (!labelled(world, translate("you_win")) && !labelled(world, translate("you_lose"))),
         "the last hand's result is still shown");
    // The numbers of the faces found so far. A second insertion of the same number means that two
    // seats share a face.
    std::set<int> worn;
    for (const Json& seat : table().at("seats")) {
        const Json& index = seat.at("seatindex");
        // `at` alone would also accept a face that is merely nearer to this seat than to others,
        // so the face must lie at the plate too.
        for (int one = 1; one <= faces; ++one)
            if (const Node* shown = find(numbered(face.key, one), at(index)); shown && liesAtPlate(index, *shown))
                must(worn.insert(one).second, "two players have the same face");
        // Avatars beyond the number of faces start again from the first. With 8 faces, avatar 3
        // gives picture 4 and avatar 8 gives picture 1.
        must(index != table().at("seatindex") ||
                 shows(numbered(face.key, 1 + int(numberOf(seat.at("avatar"))) % faces), at(index)),
             "the player has another face than he has chosen");
        const std::string name = seat.at("name");
        // During a hand the server's deposit still includes the money bet, but the seat must show
        // what is left: 420 for a deposit of 500 with 80 bet. Between hands nothing is taken off.
        const Money bet = running ? numberOf(field(entryOf(listOf(players), index), "bettotal")) : 0;
        must(world.sees(name, at(index)), name + " isn't named at seat " + index.dump());
        must(world.sees(world.written(seat.at("deposit").get<Money>() - bet), at(index)),
             name + "'s seat doesn't show his deposit less his bets");
        must(shows(ownPlate.key, at(index)) == (index == table().at("seatindex")),
             name + "'s plate looks like the player's own, or the player's like another's");
        const Node& plate = *find(index == table().at("seatindex") ? ownPlate.key : seatPlate.key, at(index));
        // A negative `status` means that the server plays for this player, and his plate must then
        // have lost colour. Both directions are checked, so a plate that stays grey afterwards
        // fails as well.
        must((plate.parent()->tone().saturation < 0) == (numberOf(field(seat, "status")) < 0),
             name + " looks as if the server played for him and it doesn't, or the other way round");
        const Json& acting = field(table(), "turn", "seats");
        // Several seats may have their turn at the same time, so the seat is looked up in a list.
        must(shows(clockTip.key, at(index)) == (std::ranges::count(listOf(acting), index) > 0),
             "the clock at the seat of " + name + " runs out of turn, or doesn't run in turn");
        judgeClock(index);
    }
    must(!table().contains("legal") || world.hears(sfx::turn), "no sound calls the player when it is his turn");
    must(world.sees(stakeWords()), "the table doesn't show " + stakeWords());
    must(!world.showsWaiting(), "the sign of waiting stays though the answer has come");
}

// The clock of a turn that has just begun must be more than half full, even if the client shows the turn late.
void TableVisit::judgeClock(const Json& seatindex) const {
    const Node *tip = find(clockTip.key, at(seatindex)), *bar = find(clockBar.key, at(seatindex));
    const Json& turn = field(table(), "turn");
    // Judges only a turn with at least nine tenths of its time left. Of 20 seconds, 18 are still
    // judged and 17 are not, as a clock may rightly be emptier later on.
    if (!tip || !bar || 10 * numberOf(field(turn, "left")) < 9 * numberOf(field(turn, "length"))) return;
    must(tip->x() > 0 && bar->width() > clockBar.size.width / 2, "a turn begins with an empty clock");
}

// Cards and chips must come from the seat of the player who lays them, together with the sound of such a move.
void TableVisit::judgeNews(const News& one, const Json& before) const {
    const std::string sound = soundOf(one, before);
    const std::string what = "the " + one.event + " of seat " + one.seat.dump();
    must(sound.empty() || hasBegun(sound), what + " doesn't sound as " + sound);
    // An event without an acting seat can still have a sound, but there is no place that its
    // pictures should come from.
    if (one.seat.is_null()) return;
    eachVisible<Image>(*world.find<ServerTable>(), [&](const Image& image) {
        if (!barelySeen(image)) return;
        // A picture in the middle of the table is accepted; only one at the plate of another seat
        // is wrong.
        for (const Json& seat : one.table().at("seats"))
            must(seat.at("seatindex") == one.seat || !liesAtPlate(seat.at("seatindex"), image),
                 what + " comes from seat " + seat.at("seatindex").dump());
    });
}

std::string TableVisit::soundOf(const News& one, const Json&) const {
    const bool lays = one.event == news::play || one.event == news::laid || one.event == news::discard;
    return std::string(lays ? sfx::play : "");
}

// Reads the server's messages on their way to the client, which shows them one after the other.
TableVisit::TableVisit(Visit& visit) : TableGuest(visit) {
    // Only reads the lines and passes them on unchanged. Both callbacks refer to this object, so
    // it must live as long as the world may call them.
    world.connections.editServerLines = [this](std::string& lines) {
        std::istringstream messages(lines);
        for (std::string text; std::getline(messages, text);) {
            const Json message = Json::parse(text), &data = field(message, "data"), &user = field(data, "user");
            // Messages without a table are left out, since `watchNews` recognises an event by its
            // table. The acting seat comes from `user` if there is one, otherwise from the data
            // itself, and may be null.
            if (!field(data, "table").is_null())
                unshown.push_back({message.at("event"), data, field(user.is_null() ? data : user, "seatindex")});
        }
    };
    world.afterTick = [this] { watchNews(); };
}

void TableVisit::watchNews() {
    // Ticks between two events; a sound that begins later than that doesn't belong to the first event.
    constexpr int apart = 3;
    ++ticksSinceNews;
    // Gathered in every tick, also while the table stays the same, so that sounds heard since the
    // last change can be matched with the next one.
    sounds.insert(sounds.end(), world.newSounds.begin(), world.newSounds.end());
    if (!atTable() || table() == latest) return;
    const auto shown = std::ranges::find(unshown, table(), &News::table);
    const Json before = std::exchange(latest, table());
    // An event is judged only if at least three ticks have passed since the last change and no
    // queued event was skipped. Otherwise its sounds and pictures could belong to another one. The
    // `exchange` stands first so that the counter is reset whatever the second condition says.
    const bool alone = std::exchange(ticksSinceNews, 0) >= apart && shown == unshown.begin();
    if (shown != unshown.end()) {
        // Copied, because the next line removes it from the queue, together with older events that
        // the screen has passed over.
        const News one = *shown;
        unshown.erase(unshown.begin(), shown + 1);
        if (alone && one.table().at("status") == "playing") judgeNews(one, before);
    }
    sounds.clear();
}

std::string TableVisit::stakeWords() const {
    return langTranslate("minbet") + ": " + world.written(table().at("stake").get<Money>());
}

// Some games list in a dialog what all players have won or lost. Each amount must stand beside its player's name.
void TableVisit::judgeSpoils() const {
    if (!labelled(world, translate("spoils"))) return;
    for (const Json& one : table().at("incomes")) {
        const std::string name = textOf(entryOf(table().at("seats"), one.at("seatindex")).at("name"));
        const Money income = one.at("income");
        // The name also stands at the player's seat. A name without the right amount beside it
        // therefore doesn't end the search.
        const bool listed = world.find([&](Node& node) {
            const auto* text = dynamic_cast<const Text*>(&node);
            return text && text->text() == name && showsIncome(income, near(node, {300, 10}));
        });
        must(listed, "the list of incomes doesn't give " + name + " " + world.written(income));
    }
}

void TableVisit::judgeIncomes() {
    // A copy, as the waiting below lets time pass and the screen may change to another table.
    const Json incomes = table().at("incomes");
    for (const Json& one : incomes) {
        const Json& seat = one.at("seatindex");
        const Money income = one.at("income");
        const std::string written = world.written(income);
        // An income of 0 need not be shown at the seat.
        must(income == 0 || world.runUntil([&] { return showsIncome(income, at(seat)); }, 10),
             "the " + written + " of seat " + seat.dump() + " isn't shown there");
        if (seat != table().at("seatindex")) continue;
        must(world.runUntil([&] { return find(incomeBoard.key); }, 10), "the player's result isn't shown");
        const Where panel = in(*find(incomeBoard.key)->parent());
        must(world.sees(translate(income > 0   ? "you_win"
                                  : income < 0 ? "you_lose"
                                               : "even"),
                        panel) &&
                 showsIncome(income, panel) && world.hears(income > 0 ? sfx::won : sfx::lost),
             "the player doesn't see or hear that his income is " + written);
        // The light belongs to any winner at the table, whereas the coins rain only if the player
        // himself has won.
        const bool won = std::ranges::any_of(incomes, [](const Json& any) { return any.at("income") > 0; });
        must(coinsRain(world) == (income > 0), "coins rain for a loss, or don't for a win");
        must(shows(winLight.key) == won, "no light falls on the winner, or one falls though there is none");
        if (income <= 0) continue;
        // The middle of the player's own plate must lie within the light. A plate that begins at
        // 100 and is 80 wide has its middle at 140.
        const Rect plate = find(ownPlate.key, at(seat))->bounds(world.stage.root());
        must(find(winLight.key)
                 ->bounds(world.stage.root())
                 .contains({plate.x + plate.width / 2, plate.y + plate.height / 2}),
             "the player has won, and the light falls on somebody else");
    }
}

// Plays a hand. `next` is the script for the hand after it.
Money TableVisit::playHand(const std::string& next) {
    nextHand();
    if (!next.empty()) script(next);
    // Also does work on the way: each tick of waiting runs `follow`, so other players' moves are
    // judged before the player's turn comes.
    const auto awaited = [this] {
        follow();
        return table().contains("legal") || !playing();
    };
    while (world.runUntil(awaited, longestHand) && playing()) {
        world.run(moves == 0 ? 5 : 0.6);
        Json wanted;
        world.server.withGameServer([&](GameServer& games, auto) { wanted = games.suggestion("mira"); });
        // The turn may have passed during the pause above. There is nothing to move then, and the
        // loop waits for the next turn or the end of the hand.
        if (wanted.is_null()) continue;
        judge();
        // `moves` counts through the whole visit, not through one hand, so these pictures are
        // taken once each.
        if (++moves == 1 || moves == 4) visit.savePicture("move " + std::to_string(moves));
        if (moves == 1) visit.drawnWithin(120);
        const Json before = table();
        // Sounds from before the move must not count as its own.
        world.heard.clear();
        move(wanted);
        world.run(0.1);
        must(table() != before && !world.find<Alert>(), "the move " + wanted.dump() + " isn't made");
    }
    must(atTable() && !playing(), "the hand never ends");
    judgeEnd();
    // Read before the checks that let time pass, after which the table may no longer hold this
    // hand's incomes.
    const Money income =
        numberOf(field(entryOf(field(table(), "incomes"), int(numberOf(table().at("seatindex")))), "income"));
    judgeIncomes();
    world.run(0.8);
    if (const Node* panel = find(incomeBoard.key)) {
        // The panel must lie wholly within the background picture, on all four sides.
        const Rect own = panel->bounds(world.stage.root()),
                   screen = find(spec().background)->bounds(world.stage.root());
        must(own.x >= screen.x && own.y >= screen.y && own.x + own.width <= screen.x + screen.width &&
                 own.y + own.height <= screen.y + screen.height,
             "the player's result is cut off by the edge of the screen");
    }
    if (income != 0) visit.savePicture(income > 0 ? "won" : "lost");
    judgeResult();
    must(world.runUntil([this] { return world.sees(world.written(world.deposits())); }, 10),
         "the player's deposit isn't shown");
    return income;
}

void TableVisit::mustSeeAllCards() {
    const Node* panel = find(incomeBoard.key);
    must(panel, "the player's result isn't shown");
    const Rect result = panel->bounds(world.stage.root());
    const auto judgeCards = [&](const Json& holder) {
        for (const char* list : {"cards", "laid"})
            for (const std::string& name : namesIn(field(holder, list))) {
                const Node* card = find(cardPicture(name));
                if (!card) continue;  // the hand is out of the game, and its cards aren't shown
                const Rect own = card->bounds(world.stage.root());
                // Two rectangles are apart if one ends before the other begins, across or down.
                // Touching is allowed: a card from 100 to 150 beside a result that begins at 150
                // is fine.
                must(own.x + own.width <= result.x || result.x + result.width <= own.x ||
                         own.y + own.height <= result.y || result.y + result.height <= own.y,
                     name + " is hidden by the player's result");
            }
    };
    const Json& match = table().at("match");
    judgeCards(match);
    for (const Json& player : match.at("players")) judgeCards(player);
}

// The player makes no moves until his own entry has a negative `status`. A hand may end before his
// time runs out, so up to ten hands are tried.
void TableVisit::timeOut() {
    const auto playedFor = [this] {
        return numberOf(field(entryOf(table().at("seats"), table().at("seatindex")), "status")) < 0;
    };
    // The warning sound must come from these hands and not from an earlier one.
    world.heard.clear();
    for (int hands = 0; !playedFor(); ++hands) {
        must(hands < 10, "the server never plays for a player who does nothing");
        nextHand();
        world.runUntil([&] { return playedFor() || !playing(); }, longestHand);
    }
    must(world.hears(sfx::hurry), "the player's last seconds aren't heard");
    visit.savePicture("time-out");
    must(world.runUntil([this] { return !playing(); }, longestHand), "a hand without the player never ends");
}

void TableVisit::breakAndRejoin() {
    nextHand();
    // Noted before the break, because the table is gone from the screen afterwards.
    const Json seat = table().at("seatindex");
    cutConnection();
    must(world.deposits() > 0, "the player's deposit returns in mid-hand");
    const Money before = balance();
    must(enterByTile(world, visit.screen), "the lobby doesn't lead back to the player's table");
    must(world.runUntil([this] { return atTable() && table().is_object(); }, 60), "the player can't come back");
    world.run(0.5);
    // The deposit has then been paid out, and the rise in the balance since the break is the
    // amount that the lobby must report. The player needs a new seat, so he buys in again and the
    // old seat isn't compared.
    if (world.deposits() == 0) {  // the hand has ended meanwhile
        hearOfReturn(balance() - before);
        return sitDown();
    }
    must(table().at("seatindex") == seat, "the player comes back to another seat");
    visit.savePicture("rejoined");
    // Plays the rest of the hand, which shows that the table still takes moves after the return.
    if (playing()) playHand("");
}

}  // namespace multiplayer

void visitMultiplayer(Visit& visit) {
// Turns each entry of the list into a comparison of its name with the screen, and returns after
// the first match.
#define EACH(game) \
    if (visit.screen == #game) return multiplayer::game##_tour::visit(visit);
#include "tour/multiplayer/games.list"
#undef EACH
    // Reached only if no entry of the list has matched.
    must(false, "no file in games/ plays this game");
}
