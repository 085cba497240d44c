/*
 * Runs the hands at one table against the clock. The repeated `play` waits for enough willing
 * players between hands, deals to them, and during a hand makes the moves that people or robots
 * owe. People's own moves come in through `handle`. Both paths end in `changed`, which reads the
 * new state from the round, restarts the turn's clock, sends the events and, once there is a
 * result, settles. A player's index in `players` is his number in the round, so this list stays
 * fixed from one deal to the next.
 */
#include "operator/multiplayer/HandTable.h"

#include <algorithm>

namespace standin::multiplayer {
namespace {
constexpr double readySeconds = 20, dropSeconds = 3, firstDealSeconds = 2;
constexpr int mostDeals = 2000;

// The player's win or loss in a hand in which all play as robots do.
Money incomeAmongRobots(const Rules& rules, const Deal& deal, int player) {
    // The round gets a copy of `deal`, so the random numbers aren't used up here. The same `deal`
    // later gives the real hand the same cards.
    const auto round = rules.deal(deal);
    for (round->begin(); !round->incomes();) {
        const auto players = round->turn().players;
        // Pauses are skipped without waiting. A refused robot move ends the trial with 0, as the
        // loop would otherwise repeat it forever.
        if (players.empty())
            round->elapse();
        else if (!round->act(players.front(), round->robotMove(players.front())))
            return 0;
    }
    return round->incomes()->at(std::size_t(player));
}
}  // namespace

// Example: incomes of -100, 50 and 50 with a deposit of 25 for the loser give paid = 25 and owed =
// 100. Each winner gets 50 * 25 / 100 = 12, and the one unit left over goes to the first winner,
// so the result is -25, 13 and 12.
Round::Incomes withinDeposits(Round::Incomes incomes, const std::vector<Deal::Player>& players) {
    Money paid = 0, owed = 0;
    for (std::size_t i = 0; i < incomes.size(); ++i) {
        incomes[i] = std::max(incomes[i], -players[i].deposit);
        (incomes[i] < 0 ? paid : owed) += std::abs(incomes[i]);
    }
    if (paid == owed) return incomes;
    // Winners are recognized by their original incomes, because a small win may have been rounded
    // down to 0.
    const Round::Incomes asked = incomes;
    Money odd = paid;
    for (Money& income : incomes)
        if (income > 0) odd -= income = income * paid / owed;
    // Rounding loses less than one unit per winner, so `odd` is used up before the list ends.
    for (std::size_t i = 0; odd > 0; ++i)
        if (asked[i] > 0) ++incomes[i], --odd;
    return incomes;
}

HandTable::HandTable(const Setup& setup, const Rules& rules)
    : Table(setup, {.filled = rules.least < setup.spec.seats ? setup.spec.seats - 1 : setup.spec.seats,
                    .leastDeposit = ::multiplayer::leastDeposit,
                    .choosesSeat = rules.choosesSeat}),
      rules(rules) {}

// ---- people

int HandTable::playerOf(const Person& person) const {
    // Robots have a null person and therefore never match. The list outlives the hand, so use
    // `plays` to ask about a running one.
    const auto found = std::ranges::find(players, &person, &Player::person);
    return found == players.end() ? Round::watcher : int(found - players.begin());
}

// As soon as `onLeave` has cleared the person, the seat's own account stands for the player, as it
// does for a robot.
std::string HandTable::accountOf(const Player& player) const {
    return player.person ? accountOf(*player.person) : seatAccount(player.seat);
}

// Clearing `actsAt` cancels the early move that `playDue` may have planned in the person's
// absence, so the person has the rest of the turn to move.
Json HandTable::welcome(Person& person) {
    person.automatic = false;
    if (plays(person)) players[std::size_t(playerOf(person))].actsAt.reset();
    return {{"reconnect", plays(person)}};
}

// The entry itself must stay, since the round goes on counting this player. From here on the
// player is treated as a robot.
void HandTable::onLeave(const Person& person) {
    for (Player& player : players)
        if (player.person == &person) player.person = nullptr;
}

// `play` calls `showNewcomers` before `beginIfDue`, so `handShown` is false again when robots are
// needed for a new deal.
void HandTable::seatRobots() {
    if (!handShown) Table::seatRobots();
}

void HandTable::handle(Person& person, const std::string& event, const Json& data) {
    if (event == ask::act) return act(person, data);
    if (event == ask::ready) return beReady(person);
    // Requests that only the game knows are passed on even after the hand has ended, but only from
    // those who were in it.
    if (playerOf(person) == Round::watcher) return;
    round->handle(playerOf(person), event);
    sendEvents(round->takeEvents());
}

// During a hand, "ready" only means that the player is back, not that the player wants another hand. The others are
// notified only if something has changed. Otherwise a player could flood their connections until these are closed.
void HandTable::beReady(Person& person) {
    // Must be worked out before the flags change. A second "ready" between two hands finds `ready`
    // set and `automatic` cleared, so only the sender gets an answer.
    const bool isNews = person.automatic || (!person.ready && !plays(person));
    person.automatic = false;
    person.ready = !plays(person);
    if (plays(person)) players[std::size_t(playerOf(person))].actsAt.reset();
    const Json data{{"seatindex", person.seat}};
    isNews ? sendAll(news::status, data) : send(person, news::status, data);
}

void HandTable::play() {
    if (dropAt && now >= *dropAt) {
        dropAt.reset();
        for (const Player& player : players)
            if (player.person && player.person->connection != noConnection) services.close(player.person->connection);
    }
    if (running) return playDue();
    if (handShown && now >= pausedUntil) showNewcomers();
    beginIfDue();
}

// ---- the deal

Clock::Time HandTable::nextDeal() const { return std::max(pausedUntil, boughtAt + timeOf(firstDealSeconds)); }

// The others may have to wait until the newcomers are ready, so they must see for whom.
void HandTable::showNewcomers() {
    handShown = false;
    for (const Person& person : people)
        if (seatStillPlayed(person)) sendAll(news::status, {{"seatindex", person.seat}});
}

// Begins a hand if it is time. Players who were away, so that the server moved for them, sit out until they are back.
// Some games wait until players say that they are ready. Once the first is ready, the others have only some seconds
// left. Whoever lets them pass counts as away, so that nobody waits for him again.
void HandTable::beginIfDue() {
    const auto able = [&](const Person& one) { return one.seat > 0 && funded(one) && !one.automatic; };
    const auto willing = [&](const Person& one) { return able(one) && (one.ready || !rules.waitsForReady); };
    if (std::ranges::none_of(people, willing)) {
        // Moves the end of the pause along while nobody is ready, so that the 20 seconds for the
        // others count from about the moment when the first person is ready.
        if (rules.waitsForReady) pausedUntil = std::max(pausedUntil, now);
        return;
    }
    // In games that don't wait for "ready", willing and able are the same, so the deal never waits
    // for the extra seconds.
    const bool all = std::ranges::count_if(people, willing) == std::ranges::count_if(people, able);
    if (now < nextDeal() + timeOf(all ? 0 : readySeconds)) return;

    for (Person& one : people) one.automatic |= able(one) && !willing(one);
    seatRobots();
    players.clear();
    // Counts the players still lacking. With `least` = 3, no robots and two willing people, one is
    // missing, so the first seat whose holder sits out is played by a robot, with a buy-in from
    // the house.
    int missing = rules.least - int(std::ranges::count(robots, true) + std::ranges::count_if(people, willing));
    for (int seat = 1; seat <= spec.seats; ++seat) {
        const auto person = std::ranges::find(people, seat, &Person::seat);
        const bool sits = person != people.end();
        if (sits && !willing(*person) && missing-- > 0) {
            robots[std::size_t(seat)] = true;
            services.ledger.move("house", seatAccount(seat), ::multiplayer::mostBuy * stake, "buy-in");
        }
        // Going through the seats in ascending order gives the order that the round expects for
        // its player numbers.
        if (robots[std::size_t(seat)] || (sits && willing(*person)))
            players.push_back({seat, robots[std::size_t(seat)] ? nullptr : &*person});
    }
    begin();
}

Deal HandTable::dealFor(const std::string& script) {
    // Takes over the memory of the previous round, so this must run before `begin` replaces
    // `round`. The random generator is only a placeholder; the loop below sets it.
    Deal deal{{}, stake, Random(0), round ? round->memory() : Json::object()};
    for (const Player& player : players)
        deal.players.push_back(
            {player.seat, services.ledger.balance(accountOf(player)), player.person ? player.person->guest.user : ""});
    constexpr std::string_view deck = "deck ";
    if (script.starts_with(deck)) deal.firstCards = script.substr(deck.size());

    const bool any = script != "win" && script != "lose" && script != "even";
    const int person = int(std::ranges::find_if(players, &Player::person) - players.begin());
    // For "win", "lose" or "even", seeds are tried until the first person's income among robots
    // has the wanted sign. If 2000 tries fail, the last deal is used. The real result can still
    // differ, since the person may play otherwise than a robot. Other scripts take the first seed.
    for (int tries = 0; tries < mostDeals; ++tries) {
        deal.random = Random(std::uint64_t(random.below(1 << 30)));
        if (any) break;
        const Money income = incomeAmongRobots(rules, deal, person);
        if (script == (income > 0 ? "win" : income < 0 ? "lose" : "even")) break;
    }
    return deal;
}

void HandTable::begin() {
    const std::string script = services.script(spec.id);
    if (script == "drop") dropAt = now + timeOf(dropSeconds);
    round = rules.deal(dealFor(script));
    running = handShown = true;
    incomes.clear();
    // Resets the turn number to -1, so that `changed` sees the round's first turn as new and
    // starts its clock.
    turn = {};
    for (const Player& player : players)
        if (player.person) player.person->ready = false, player.person->offer.reset();
    round->begin();
    changed();
}

// ---- turns

bool HandTable::hasTurn(int player) const { return running && std::ranges::count(turn.current.players, player) > 0; }

// Gives null if the user isn't at the table or doesn't have the turn.
Json HandTable::suggestion(std::string_view user) const {
    for (const Person& person : people)
        if (person.guest.user == user && hasTurn(playerOf(person))) return round->robotMove(playerOf(person));
    return {};
}

void HandTable::act(Person& person, const Json& data) {
    const int player = playerOf(person);
    // A move sent just before the time ran out may arrive in the next turn. Its old id no longer
    // matches, and it is dropped without an answer.
    if (partOf(data, "turn") != turn.id || !hasTurn(player)) return;
    if (!round->act(player, partOf(data, "move"))) return send(person, news::refused, {{"error", "invalid_action"}});
    person.automatic = false;
    changed();
}

// Makes one move, for a robot or for a person whose time is up. From then on, the table doesn't wait for this person
// until a message says that the person is back.
void HandTable::playDue() {
    for (const int number : turn.current.players) {
        Player& player = players[std::size_t(number)];
        // Robots and absent people seem to think: with `showSeconds` = 1.5, the move comes 2.5 to
        // 3.5 seconds after it is planned. The time is drawn once and kept until the turn changes
        // or the person is back.
        if (!player.actsAt && (!player.person || (player.person->automatic && !turn.current.waitsForAbsent)))
            player.actsAt = now + timeOf(turn.current.showSeconds + 1 + random.below(1000) / 1000.);
        if (now < std::min(turn.until, player.actsAt.value_or(turn.until))) continue;
        const bool away = player.person && player.person->automatic;
        // Before the deadline a robot plays freely. At the deadline it needs `timeoutMove` like a
        // present person, because that move ends the turn.
        const Json move = !player.person && now < turn.until ? round->robotMove(number)
                          : away                             ? round->absentMove(number)
                                                             : round->timeoutMove(number);
        if (move.is_null()) continue;
        player.actsAt.reset();
        // Missing a secret turn doesn't count as being away.
        if (player.person && !turn.current.secret) player.person->automatic = true;
        round->act(number, move);
        // Must leave the loop at once, because `changed` replaces the list of players that it goes
        // through.
        return changed();
    }
    // Reached in a pause, which has no players, or when nobody owed a move.
    if (now < turn.until) return;
    round->elapse();
    changed();
}

void HandTable::changed() {
    const auto owed = round->incomes();
    // Once the hand is over, the round isn't asked for a turn; number -1 with no players means
    // that nobody may act.
    const Round::Turn next = owed ? Round::Turn{-1, {}} : round->turn();
    // If several players act in the same turn, its number stays the same, and so do the id and the
    // deadline. Only a new number starts the time again.
    if (next.number != std::exchange(turn.current, next).number) {
        turn.id = ++lastId;
        turn.until = now + timeOf(next.seconds + next.showSeconds);
        for (Player& player : players) player.actsAt.reset();
    }
    auto events = round->takeEvents();
    // Without an event of its own, the change is still announced, so that clients hear of it.
    if (events.empty() && !owed) events.push_back({std::string(news::next)});
    sendEvents(events);
    if (owed) settle(*owed);
}

// ---- the end

void HandTable::settle(const Round::Incomes& owed) {
    std::vector<Deal::Player> deposits;
    for (const Player& player : players) deposits.push_back({player.seat, services.ledger.balance(accountOf(player))});
    incomes = withinDeposits(owed, deposits);
    // Seats count from 1, so account 0 belongs to no player. The incomes add up to 0, so the pot
    // ends with what it held before.
    const std::string pot = seatAccount(0);
    for (std::size_t i = 0; i < players.size(); ++i)
        incomes[i] < 0 ? services.ledger.move(accountOf(players[i]), pot, -incomes[i], "hand")
                       : services.ledger.move(pot, accountOf(players[i]), incomes[i], "hand");
    running = false;
    pausedUntil = now + timeOf(rules.pause);
    for (const Person& person : people)
        seatStillPlayed(person) ? send(person, news::status, {{"seatindex", person.seat}}) : send(person, news::over);

    for (auto next = people.begin(); next != people.end();) {
        // The iterator moves on first, since `remove` may take the current person out of the list.
        Person& person = *next++;
        if (person.connection == noConnection) {
            const Money rest = depositOf(person.guest.user);
            if (rest > 0) services.reportReturn(person.guest.user, rest);
            remove(person);
        } else if (playerOf(person) != Round::watcher) {
            makeOffer(person, news::offer, offerSeconds + rules.pause);
        }
    }
}
}  // namespace standin::multiplayer
