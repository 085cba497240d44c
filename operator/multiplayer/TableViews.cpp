// The messages that a table sends to its people.
#include "operator/multiplayer/HandTable.h"

#include <algorithm>

namespace standin::multiplayer {
using ::multiplayer::Presence;

namespace {
// Men's and women's names alternate, like the pictures of faces. The first two faces are reserved for people.
constexpr const char* robotNames[] = {"Bao",      "Dewi", "Somchai", "Thuy",  "Farid",
                                      "Mei Ling", "Arun", "Putri",   "Quang", "Siti"};
constexpr std::size_t firstFace = 2;
}  // namespace

// If a seat has both a person and a robot that is finishing its hand, the person is shown.
Json Table::seatView(int seat) const { return seatView(seat, personAt(seat)); }

Json Table::seatView(int seat, const Person* holder) const {
    if (!holder && !robots[std::size_t(seat)]) return {};
    // The same seat of a table keeps the same name and face. Table 4, seat 2 gives 14 % 10 = 4,
    // which is Farid with face 6. Up to ten seats at one table get different names.
    const std::size_t robot = std::size_t(id * 3 + seat) % std::size(robotNames);
    return {{"seatindex", seat},
            {"name", holder ? holder->guest.name : robotNames[robot]},
            {"avatar", holder ? std::size_t(holder->guest.avatar) : firstFace + robot},
            {"deposit", services.ledger.balance(holder ? accountOf(*holder) : seatAccount(seat))}};
}

Json Table::viewFor(const Person& person) const {
    Json view{{"tableid", id},
              {"stake", stake},
              {"seatindex", person.seat},
              {"deposit", services.ledger.balance(accountOf(person))},
              {"pointa", services.ledger.balance(person.guest.account)},
              {"seats", Json::array()}};
    for (int seat = 1; seat <= spec.seats; ++seat)
        if (Json one = seatView(seat); !one.is_null()) view["seats"].push_back(std::move(one));
    // The timeout is the time left in milliseconds, and 0 means that there is no limit.
    if (const auto& offer = person.offer)
        view["buy"] = {{"offer", offer->id},
                       {"minbuy", offer->least},
                       {"maxbuy", offer->most},
                       {"timeout", offer->until ? (*offer->until - now).count() : 0}};
    return view;
}

void Table::send(const Person& person, std::string_view event, Json data) const {
    if (person.connection == noConnection) return;
    // `data` is a copy, so each receiver gets a view of their own and nobody sees what was meant
    // for another.
    data["table"] = viewFor(person);
    services.send(person.connection, event, data);
}

void Table::sendAll(std::string_view event, const Json& data) const {
    for (const Person& person : people) send(person, event, data);
}

// ---- At tables where hands are played

bool HandTable::seatStillPlayed(const Person& person) const {
    // True for somebody who has taken a seat while its former holder is still among the players of
    // the round. Such a person isn't in the round, though the seat number is.
    return playerOf(person) == Round::watcher && std::ranges::count(players, person.seat, &Player::seat) > 0;
}

Json HandTable::seatView(int seat) const {
    const auto player = std::ranges::find(players, seat, &Player::seat);
    const bool played = player != players.end();
    // While the hand is shown, the seat belongs to whoever was dealt in, even if somebody else has
    // taken it since. Only then does `player->person` count, and null stands for a robot.
    return seatView(seat, played && handShown ? player->person : personAt(seat), played && running);
}

Json HandTable::seatView(int seat, const Person* holder, bool inHand) const {
    Json view = Table::seatView(seat, holder);
    // An absent player counts as played for, even if marked as ready before; robots are always
    // ready.
    if (!view.is_null())
        view.update({{"playing", inHand},
                     {"status", holder && holder->automatic ? Presence::playedFor
                                : !holder || holder->ready  ? Presence::ready
                                                            : Presence::idle}});
    return view;
}

Json HandTable::viewFor(const Person& person) const {
    const int player = playerOf(person);
    Json view = Table::viewFor(person);
    // The round is kept after its end so that the result can still be seen, hence "end" as long as
    // there is one that isn't running.
    view["status"] = running ? "playing" : round ? "end" : "ready";
    view["playing"] = plays(person);
    if (seatStillPlayed(person))  // the others see who plays there, but the person must see whether he is expected back
        for (Json& seat : view["seats"])
            if (seat.at("seatindex") == person.seat) seat = seatView(person.seat, &person, false);
    // Without this, the newcomer would get a match in which somebody else plays on the newcomer's
    // seat.
    if (!round || seatStillPlayed(person)) return view;
    view["match"] = round->view(player);
    // Incomes and players have the same order, so the index links each amount to its seat.
    for (std::size_t i = 0; i < incomes.size(); ++i)
        view["incomes"].push_back({{"seatindex", players[i].seat}, {"income", incomes[i]}});
    if (!running) {
        // A deal that is already due gives 0 rather than a negative time.
        view["next"] = std::max(nextDeal() - now, Clock::Time{}).count();
        return view;
    }
    view["turn"] = {{"id", turn.id},
                    {"left", (turn.until - now).count()},
                    {"length", timeOf(turn.current.seconds).count()},
                    {"seats", Json::array()}};
    // In a secret turn, players learn only whether they themselves still have to move; for the
    // others the list stays empty.
    for (const int each : turn.current.players)
        if (!turn.current.secret || each == player) view["turn"]["seats"].push_back(players[std::size_t(each)].seat);
    if (hasTurn(player)) view["legal"] = round->legal(player);
    return view;
}

void HandTable::sendEvents(const std::vector<Round::Event>& events) const {
    // Each person gets the events in the order in which they happened, but the view with each of
    // them shows the state after the last one.
    for (const auto& [name, data] : events)
        for (const Person& person : people)
            if (!seatStillPlayed(person)) send(person, name, data);
}
}  // namespace standin::multiplayer
