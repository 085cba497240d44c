/*
 * Keeps track of who is at a table, on which seat, and where their money is. Arrivals, requests,
 * departures and the passing of time come in through public methods that first store the time in
 * `now`, from which the deadlines of offers are reckoned. A person's deposit comes from the
 * guest's own account and goes back there on removal, while robots are paid by "house". Derived
 * classes define the play, and their plays() makes leave() and buy() hold back during a hand.
 */
#include "operator/multiplayer/Table.h"

#include <algorithm>

namespace standin::multiplayer {
namespace {
using ::multiplayer::leastBuy, ::multiplayer::mostBuy;
}  // namespace

// Seats count from 1, so `robots` has one entry more than there are seats, and a seat number is
// its index.
Table::Table(const Setup& setup, const Seating& seating)
    : spec(setup.spec),
      id(setup.id),
      stake(setup.stake),
      services(setup.services),
      seating(seating),
      random(setup.seed),
      robots(std::size_t(spec.seats) + 1) {}

// ---- who is who

Table::Person* Table::personOn(ConnectionId connection) {
    // People who have left during a hand all have noConnection, so look only for real connections
    // here.
    const auto found = std::ranges::find(people, connection, &Person::connection);
    return found == people.end() ? nullptr : &*found;
}

const Table::Person* Table::personAt(int seat) const {
    // Watchers share seat 0, so this identifies a person only for seats from 1.
    const auto found = std::ranges::find(people, seat, &Person::seat);
    return found == people.end() ? nullptr : &*found;
}

int Table::sitting() const {
    int count = 0;
    // A seat counts once even if it has both a robot and a person, as happens until seatRobots()
    // has made room.
    for (int seat = 1; seat <= spec.seats; ++seat) count += robots[std::size_t(seat)] || personAt(seat);
    return count;
}

bool Table::isInHand(std::string_view user) const {
    return std::ranges::any_of(people, [&](const Person& one) { return one.guest.user == user && plays(one); });
}

std::string Table::seatAccount(int seat) const {
    return "seat " + std::string(spec.id) + "/" + std::to_string(id) + "/" + std::to_string(seat);
}

// The name depends on the user and not on the seat, as in ".../7/0/ann" at table 7, so the deposit
// needn't move when a watcher takes a seat.
std::string Table::accountOf(const Person& person) const { return seatAccount(0) + "/" + person.guest.user; }

Money Table::depositOf(std::string_view user) const {
    return services.ledger.balance(accountOf(Person{{std::string(user), {}, {}}, noConnection}));
}

bool Table::funded(const Person& person) const {
    return services.ledger.balance(accountOf(person)) >= seating.leastDeposit * stake;
}

// ---- coming and going

// A free seat, otherwise a robot's seat, or 0 if people have all seats.
int Table::seatForNewcomer() const {
    for (const bool ofRobot : {false, true})
        for (int seat = 1; seat <= spec.seats; ++seat)
            if (!personAt(seat) && robots[std::size_t(seat)] == ofRobot) return seat;
    return 0;
}

void Table::join(ConnectionId connection, const Guest& guest, Clock::Time time) {
    now = time;
    const auto known = std::ranges::find_if(people, [&](const Person& one) { return one.guest.user == guest.user; });
    if (known != people.end()) {
        // The new connection is stored before the old one is closed, so a leave() for the old one
        // finds nobody and the player stays.
        if (const ConnectionId before = std::exchange(known->connection, connection); before != noConnection)
            services.close(before);
        send(*known, news::welcome, welcome(*known));
        return sendAll(news::status, {{"seatindex", known->seat}});
    }
    if (seatForNewcomer() == 0) {
        services.send(connection, news::error, {{"error", news::full}});
        return services.close(connection);
    }
    Person& person = people.emplace_back(Person{guest, connection, seating.choosesSeat ? 0 : seatForNewcomer()});
    // The person must be in the list by now, because that is how seatRobots() knows which robot
    // has to give up its seat.
    seatRobots();
    send(person, news::welcome, welcome(person));
    if (person.seat > 0) sendAll(news::joined, {{"seatindex", person.seat}});
    // This comes last because makeOffer() may remove the person, and the reference would then be
    // invalid.
    makeOffer(person, seating.choosesSeat ? news::offer : news::seated);
}

void Table::leave(ConnectionId connection, Clock::Time time) {
    now = time;
    Person* person = personOn(connection);
    if (!person) return;
    // Somebody who is in a hand keeps seat and deposit and is only marked as automatic; others are
    // removed at once.
    person->connection = noConnection;
    if (!plays(*person)) return remove(*person);
    person->automatic = true;
    sendAll(news::status, {{"seatindex", person->seat}});
}

void Table::remove(Person& person, std::string_view event) {
    // The money goes back first, so that the view sent with the event already shows the final
    // balances. The connection must stay open until that event is sent.
    services.ledger.move(accountOf(person), person.guest.account, services.ledger.balance(accountOf(person)),
                         "deposit back");
    if (!event.empty()) send(person, event);
    if (person.connection != noConnection) services.close(person.connection);
    onLeave(person);
    // Copied because the next line destroys the person, and with it what the reference points to.
    const int seat = person.seat;
    people.remove_if([&](const Person& one) { return &one == &person; });
    if (seat > 0) sendAll(news::left, {{"seatindex", seat}});
    // When the last person has gone, the robots go too and return their money, which keeps the
    // promise at deserted() that the accounts are empty.
    for (int each = 1; each <= spec.seats && deserted(); ++each) dismissRobot(each);
}

void Table::seatRobots() {
    // Robots leave from the highest seat down. With `filled` 3 and robots on seats 2 to 4, a
    // person who takes seat 1 makes sitting() 4, so the robot on seat 4 goes and the other two
    // stay.
    for (int seat = spec.seats; seat >= 1; --seat)
        if (personAt(seat) || sitting() > seating.filled) dismissRobot(seat);
    for (int seat = spec.seats; seat >= 1 && sitting() < seating.filled; --seat)
        if (!personAt(seat)) robots[std::size_t(seat)] = true;
    // A robot whose balance has dropped below the least buy-in gets at least mostBuy / 2 stakes on
    // top of what it still has.
    for (int seat = 1; seat <= spec.seats; ++seat)
        if (robots[std::size_t(seat)] && services.ledger.balance(seatAccount(seat)) < leastBuy * stake)
            services.ledger.move("house", seatAccount(seat), (mostBuy / 2 + random.below(mostBuy / 2)) * stake,
                                 "buy-in");
}

void Table::dismissRobot(int seat) {
    if (!robots[std::size_t(seat)]) return;
    robots[std::size_t(seat)] = false;
    services.ledger.move(seatAccount(seat), "house", services.ledger.balance(seatAccount(seat)), "deposit back");
}

// ---- buying in

Money Table::mostFor(const Person& person) const {
    return std::min(mostBuy * stake - services.ledger.balance(accountOf(person)),
                    services.ledger.balance(person.guest.account));
}

// Sends the player an offer to buy in. Players who can't go on without buying in have only some time for this; those
// who can't afford it must leave.
void Table::makeOffer(Person& person, std::string_view event, double seconds) {
    // A deposit that already reaches the least buy-in makes `least` zero or negative, and then
    // there is no offer.
    const Money deposit = services.ledger.balance(accountOf(person)), least = leastBuy * stake - deposit;
    const Money most = mostFor(person);
    // The old offer goes in any case, so a late answer to it can't be accepted.
    person.offer.reset();
    if (least > most && !funded(person)) return remove(person, news::mustQuit);
    if (least <= 0 || least > most) return;
    // Only a person who blocks a seat without being able to play gets a deadline; watchers may
    // take their time.
    const bool urgent = !funded(person) && person.seat > 0;
    person.offer = Offer{++lastId, least, most, urgent ? std::optional(now + timeOf(seconds)) : std::nullopt};
    send(person, event);
}

void Table::buy(Person& person, const Json& data) {
    // An answer to an outdated offer is dropped silently, while a wrong amount or seat is answered
    // with an error.
    if (!person.offer || partOf(data, "offer") != person.offer->id || plays(person)) return;
    const Json &amount = partOf(data, "amount"), &wanted = partOf(data, "seatindex");
    const auto refuse = [&](const char* error) { send(person, news::refused, {{"error", error}}); };
    if (!amount.is_number_integer() || amount < person.offer->least || amount > person.offer->most)
        return refuse("invalid_params");
    // The guest's account may have shrunk since `most` was worked out, so the balance is checked
    // again.
    if (amount > services.ledger.balance(person.guest.account)) return refuse("insufficient_fund");
    const bool watched = person.seat == 0;
    if (watched) {
        // Only a person makes a seat unavailable. A robot's seat may be chosen, and seatRobots()
        // then dismisses the robot. The seat is assigned after all checks, so that a refused
        // person remains a watcher.
        if (!wanted.is_number_integer() || wanted < 1 || wanted > spec.seats || personAt(wanted))
            return refuse("invalid_action");
        person.seat = wanted;
    }
    services.ledger.move(person.guest.account, accountOf(person), amount, "buy-in");
    person.offer.reset();
    boughtAt = now;
    seatRobots();
    if (watched) send(person, news::seated);
    sendAll(news::bought, {{"seatindex", person.seat}});
}

// ---- requests and time

void Table::request(ConnectionId connection, const std::string& event, const Json& data, Clock::Time time) {
    now = time;
    Person* person = personOn(connection);
    if (!person) return;
    if (event == ask::buy) return buy(*person, data);
    // The deadline can only move back: an offer with 5 seconds left gets 30 again, and a later
    // deadline stays as it is.
    if (event == ask::look) {
        // The device slept or was too busy to draw, so the player may see the offer only now.
        if (auto& offer = person->offer; offer && offer->until)
            offer->until = std::max(*offer->until, now + timeOf(offerSeconds));
        // He may have topped up.
        if (auto& offer = person->offer) offer->most = std::max(offer->least, mostFor(*person));
        return send(*person, news::status, {{"seatindex", person->seat}});
    }
    handle(*person, event, data);
}

void Table::advance(Clock::Time time) {
    now = time;
    // `next` moves on before the person is handled, since remove() erases the list element and
    // would invalidate an iterator to it.
    for (auto next = people.begin(); next != people.end();)
        if (Person& person = *next++; person.offer && person.offer->until && now >= *person.offer->until)
            remove(person, news::unseated);
    if (!deserted()) play();
}
}  // namespace standin::multiplayer
