#include "operator/multiplayer/Table.h"

#include <algorithm>

namespace standin::multiplayer {
namespace {
using ::multiplayer::leastBuy, ::multiplayer::leastDeposit, ::multiplayer::mostBuy;

constexpr double offerSeconds = 30, firstDealSeconds = 2;
}  // namespace

Table::Table(const ::multiplayer::HostSpec& spec, int id, Money stake, std::uint64_t seed, const Post& post)
    : spec(spec),
      rules(*rulesOf(spec.id)),
      id(id),
      stake(stake),
      post(post),
      random(seed),
      robots(std::size_t(spec.seats) + 1) {}

// ---- who is who

Table::Person* Table::personOn(LineId line) {
    const auto found = std::ranges::find(people, line, &Person::line);
    return found == people.end() ? nullptr : &*found;
}

const Table::Person* Table::personAt(int seat) const {
    const auto found = std::ranges::find(people, seat, &Person::seat);
    return found == people.end() ? nullptr : &*found;
}

int Table::playerOf(const Person& person) const {
    const auto found = std::ranges::find(players, &person, &Player::person);
    return found == players.end() ? Round::watcher : int(found - players.begin());
}

int Table::sitting() const {
    int count = 0;
    for (int seat = 1; seat <= spec.seats; ++seat) count += robots[std::size_t(seat)] || personAt(seat);
    return count;
}

bool Table::holds(std::string_view user) const {
    return std::ranges::any_of(people, [&](const Person& one) { return one.guest.user == user && plays(one); });
}

std::string Table::robotAccount(int seat) const {
    return "seat " + std::string(spec.id) + "/" + std::to_string(id) + "/" + std::to_string(seat);
}

std::string Table::accountOf(const Person& person) const { return robotAccount(0) + "/" + person.guest.user; }

std::string Table::accountOf(const Player& player) const {
    return player.person ? accountOf(*player.person) : robotAccount(player.seat);
}

Money Table::depositOf(std::string_view user) const {
    return post.ledger.balance(accountOf(Person{{std::string(user), {}, {}}, noLine}));
}

bool Table::funded(const Person& person) const {
    return post.ledger.balance(accountOf(person)) >= leastDeposit * stake;
}

// ---- coming and going

// A free one, or else a robot's; 0 when people hold them all.
int Table::seatForNewcomer() const {
    for (const bool ofRobot : {false, true})
        for (int seat = 1; seat <= spec.seats; ++seat)
            if (!personAt(seat) && robots[std::size_t(seat)] == ofRobot) return seat;
    return 0;
}

void Table::join(LineId line, const Guest& guest, Clock::Time time) {
    now = time;
    const auto known = std::ranges::find_if(people, [&](const Person& one) { return one.guest.user == guest.user; });
    if (known != people.end()) {
        if (const LineId before = std::exchange(known->line, line); before != noLine) post.close(before);
        known->automatic = false;
        if (plays(*known)) players[std::size_t(playerOf(*known))].actsAt.reset();
        tell(*known, "game_init", {{"reconnect", plays(*known)}});
        return tellAll("broadcast_status", {{"seatindex", known->seat}});
    }
    if (seatForNewcomer() == 0) {
        post.send(line, "on_error", {{"error", "table_full"}});
        return post.close(line);
    }
    Person& person = people.emplace_back(Person{guest, line, rules.choosesSeat ? 0 : seatForNewcomer()});
    if (!running) seatRobots();
    tell(person, "game_init", {{"reconnect", false}});
    if (person.seat > 0) tellAll("broadcast_join", {{"seatindex", person.seat}});
    makeOffer(person, rules.choosesSeat ? "deposit" : "user_join");
}

void Table::part(LineId line, Clock::Time time) {
    now = time;
    Person* person = personOn(line);
    if (!person) return;
    person->line = noLine;
    if (!plays(*person)) return remove(*person);
    person->automatic = true;
    tellAll("broadcast_status", {{"seatindex", person->seat}});
}

void Table::remove(Person& person, std::string_view event) {
    post.ledger.move(accountOf(person), person.guest.account, post.ledger.balance(accountOf(person)), "deposit back");
    if (!event.empty()) tell(person, event);
    if (person.line != noLine) post.close(person.line);
    for (Player& player : players)
        if (player.person == &person) player.person = nullptr;
    const int seat = person.seat;
    people.remove_if([&](const Person& one) { return &one == &person; });
    if (seat > 0) tellAll("broadcast_quit", {{"seatindex", seat}});
    if (!deserted()) return;
    running = false;  // only robots were in it
    for (int each = 1; each <= spec.seats; ++each) dismissRobot(each);
}

// Between hands. Robots make way for people, and leave a seat free where the game allows.
void Table::seatRobots() {
    const int wanted = rules.least < spec.seats ? spec.seats - 1 : spec.seats;
    for (int seat = spec.seats; seat >= 1; --seat)
        if (personAt(seat) || sitting() > wanted) dismissRobot(seat);
    for (int seat = spec.seats; seat >= 1 && sitting() < wanted; --seat)
        if (!personAt(seat)) robots[std::size_t(seat)] = true;
    for (int seat = 1; seat <= spec.seats; ++seat)
        if (robots[std::size_t(seat)] && post.ledger.balance(robotAccount(seat)) < leastBuy * stake)
            post.ledger.move("house", robotAccount(seat), (mostBuy / 2 + random.below(mostBuy / 2)) * stake, "buy-in");
}

void Table::dismissRobot(int seat) {
    if (!robots[std::size_t(seat)]) return;
    robots[std::size_t(seat)] = false;
    post.ledger.move(robotAccount(seat), "house", post.ledger.balance(robotAccount(seat)), "deposit back");
}

// ---- buying in

// One that he must take has a time; one that he may take has none. Who must and can't has to leave.
void Table::makeOffer(Person& person, std::string_view event) {
    const Money deposit = post.ledger.balance(accountOf(person)), least = leastBuy * stake - deposit;
    const Money most = std::min(mostBuy * stake - deposit, post.ledger.balance(person.guest.account));
    person.offer.reset();
    if (least > most && !funded(person)) return remove(person, "mustquit");
    if (least <= 0 || least > most) return;
    const bool urgent = !funded(person) && person.seat > 0;
    person.offer = Offer{++asked, least, most,
                         urgent ? std::optional(now + timeOf(offerSeconds + (round ? rules.pause : 0))) : std::nullopt};
    tell(person, event);
}

void Table::buy(Person& person, const Json& data) {
    if (!person.offer || partOf(data, "offer") != person.offer->id || plays(person)) return;
    const Json &amount = partOf(data, "amount"), &wanted = partOf(data, "seatindex");
    const auto refuse = [&](const char* error) { tell(person, "refused", {{"error", error}}); };
    if (!amount.is_number_integer() || amount < person.offer->least || amount > person.offer->most)
        return refuse("invalid_params");
    if (amount > post.ledger.balance(person.guest.account)) return refuse("insufficient_fund");
    const bool watched = person.seat == 0;
    if (watched) {
        if (!wanted.is_number_integer() || wanted < 1 || wanted > spec.seats || personAt(wanted))
            return refuse("invalid_action");
        person.seat = wanted;
    }
    post.ledger.move(person.guest.account, accountOf(person), amount, "buy-in");
    person.offer.reset();
    nextDeal = std::max(nextDeal, now + timeOf(firstDealSeconds));
    if (!running) seatRobots();
    if (watched) tell(person, "user_join");
    tellAll("broadcast_deposit", {{"seatindex", person.seat}});
}

// ---- requests and time

void Table::request(LineId line, const std::string& event, const Json& data, Clock::Time time) {
    now = time;
    Person* person = personOn(line);
    if (!person) return;
    if (event == "buy") return buy(*person, data);
    if (event == "act") return act(*person, data);
    if (event == "ask") return ask(*person, data);
    if (event == "ready") beReady(*person);
}

// In a hand he only says that he is back, not that he wants another. The others hear of it only if it is news, or he
// could flood their lines until they close.
void Table::beReady(Person& person) {
    const bool news = person.automatic || (!person.ready && !plays(person));
    person.automatic = false;
    person.ready = !plays(person);
    if (plays(person)) players[std::size_t(playerOf(person))].actsAt.reset();
    const Json data{{"seatindex", person.seat}};
    news ? tellAll("broadcast_status", data) : tell(person, "broadcast_status", data);
}

void Table::advance(Clock::Time time) {
    now = time;
    for (auto next = people.begin(); next != people.end();)
        if (Person& person = *next++; person.offer && person.offer->until && now >= *person.offer->until)
            remove(person, "unseated");
    if (dropAt && now >= *dropAt) {
        dropAt.reset();
        for (const Player& player : players)
            if (player.person && player.person->line != noLine) post.close(player.person->line);
    }
    running ? playDue() : beginIfDue();
}
}  // namespace standin::multiplayer
