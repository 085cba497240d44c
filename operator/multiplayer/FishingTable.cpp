/*
 * Runs a table where players and robots shoot at fish in one shared sea. Each `play()` renews the
 * fish, lets the robots aim, settles robot shots that strike and sends the news gathered so far;
 * players' shots and hits come in through `handle()`. Both kinds of shot pass through `shoot()`
 * and `hit()`, which work on the shared lists `shots` and `fish`. Money moves when a shot hits,
 * not when it is fired, so `shoot()` must hold back the cost of all shots still flying.
 */
#include "operator/multiplayer/FishingTable.h"

#include <algorithm>
#include <cmath>

namespace standin::multiplayer {
namespace {
namespace sea = ::rules::fishing;
using namespace std::chrono_literals;
using sea::kinds;

constexpr std::size_t crowd = 44;       // no further fish come while there are this many
constexpr Clock::Time between = 100ms;  // between two messages about the sea
constexpr Clock::Time latency = 2s;     // a hit still counts this long after the fish has swum away

double secondsOf(Clock::Time time) { return double(time.count()) / 1000; }

// Leaves out the position, which follows from the kind, the way and the time since the start.
Json jsonOf(const auto& fish) {
    return {{"id", fish.id}, {"kind", fish.kind}, {"way", fish.way}, {"start", fish.start.count()}};
}
}  // namespace

// The prize is gross, since the cost is booked apart from it: a shot of 20 at a multiple of 5
// brings 100 or nothing.
Money prizeOf(const sea::Kind& kind, Money cost, Random& random) {
    return random.chance(sea::chanceOf(kind)) ? cost * kind.multiple : 0;
}

// Seats count from 1, so the vectors indexed by seat have one element more than there are seats.
FishingTable::FishingTable(const Setup& setup)
    : Table(setup, {.filled = setup.spec.seats - 1, .leastDeposit = 1}),
      fired(std::size_t(setup.spec.seats) + 1),
      robotStates(std::size_t(setup.spec.seats) + 1) {}

// ---- people

Json FishingTable::welcome(Person& person) {
    onLeave(person);  // ends shots from this seat that are still flying: a robot's, or the player's own from before
    Json all = Json::array();
    for (const Fish& one : fish) all.push_back(jsonOf(one));
    return {{"reconnect", false}, {"now", now.count()}, {"fish", std::move(all)}};
}

// Dropped shots cost nothing, because only `hit()` books a cost.
void FishingTable::onLeave(const Person& person) {
    shots.remove_if([&](const Shot& shot) { return shot.seat == person.seat; });
}

void FishingTable::seatRobots() {
    Table::seatRobots();
    // Comes after the base call, so that it judges the seats as that call leaves them.
    shots.remove_if([this](const Shot& shot) { return !robots[std::size_t(shot.seat)] && !personAt(shot.seat); });
}

// A refused shot is reported only to the player who sent it. Otherwise a player could flood the connections of the
// others until these are closed.
void FishingTable::handle(Person& person, const std::string& event, const Json& data) {
    const Json &number = partOf(data, "shot"), &angle = partOf(data, "angle"), &power = partOf(data, "power");
    // Without a number, even a refusal couldn't say which shot it means.
    if (!number.is_number_integer()) return;
    // Numbers need to be unique only among the flying shots of one seat. A second shot with a
    // number still in flight is ignored.
    const auto shot =
        std::ranges::find_if(shots, [&](const Shot& one) { return one.seat == person.seat && number == one.number; });
    if (event == ask::shoot && shot == shots.end()) {
        const bool sound = angle.is_number() && power.is_number_integer() && power >= 1 && power <= sea::mostPower;
        if (!sound || !shoot(person.seat, number, angle, power))
            send(person, "sea", {{"ended", {{{"seatindex", person.seat}, {"shot", number}}}}});
    }
    if (event != ask::hit || shot == shots.end()) return;
    const Json& target = partOf(data, "fish");
    // A malformed fish becomes id 0, which `playRobot` also uses for no target. A shot that finds
    // no fish just ends.
    hit(shot, target.is_number_integer() ? target.get<int>() : 0);
    // While another shot is flying it may still win, so the offer waits for the last one. The news
    // goes first so that the player sees the result before the offer.
    if (funded(person) || std::ranges::count(shots, person.seat, &Shot::seat) > 0) return;
    sendNews();
    makeOffer(person, news::offer);
}

// ---- time

void FishingTable::play() {
    // Must come before the robots' turn: it supplies their targets and may change which seats hold
    // robots.
    populate();
    for (int seat = 1; seat <= spec.seats; ++seat)
        if (robots[std::size_t(seat)]) playRobot(seat);
    followRobotShots();
    if (now >= nextNews) sendNews();
}

void FishingTable::sendNews() {
    // Has to be checked before `now` is added, which would make the news non-empty.
    if (news.empty()) return;
    nextNews = now + between;
    news["now"] = now.count();
    sendAll("sea", std::exchange(news, Json::object()));
}

// ---- the sea

std::optional<sea::Pose> FishingTable::poseOf(const Fish& one, Clock::Time time) const {
    return sea::poseOf(kinds()[std::size_t(one.kind)], one.way, secondsOf(time - one.start));
}

void FishingTable::populate() {
    // Asks for the pose two seconds ago, so a fish that leaves at 10 s stays in the list until 12
    // s. The first condition keeps fish that have only just started or are still to come.
    std::erase_if(fish, [this](const Fish& one) { return now - one.start > latency && !poseOf(one, now - latency); });
    // Checked before a whole school is added, so the number of fish can rise above `crowd`.
    if (now < nextSchool || fish.size() >= crowd) return;
    if (fish.empty())  // the first player finds fish in the sea
        for (int ago = 16; ago > 0; ago -= 2) addSchool(now - std::chrono::seconds(ago));
    addSchool(now);
    nextSchool = now + timeOf(0.4 + random.below(800) / 1000.);
    seatRobots();  // robots that have spent too much buy in again
}

void FishingTable::addSchool(Clock::Time start) {
    // Draws a kind by weight. With frequencies 5, 3 and 2, a draw of 6 leaves 1 after the first
    // kind and falls below 0 at the second, which is chosen.
    int total = 0, number = 0;
    for (const sea::Kind& kind : kinds()) total += kind.frequency;
    for (int drawn = random.below(total); (drawn -= kinds()[std::size_t(number)].frequency) >= 0;) ++number;
    const sea::Kind& kind = kinds()[std::size_t(number)];
    const bool alone = kind.school == 1;
    // There is never more than one fish of a kind that doesn't come in schools.
    if (alone && std::ranges::count(fish, number, &Fish::kind) > 0) return;
    // Rounds down to the first lane of a group: with 5 lanes, 13 becomes 10. A lone fish then
    // takes the middle lane, 12, and fish in a school spread over 10 to 14.
    const int way = random.below(sea::ways()) / sea::lanes * sea::lanes;
    for (int left = 1 + random.below(kind.school); left > 0; --left) {
        fish.push_back({++lastFish, number, way + (alone ? sea::lanes / 2 : random.below(sea::lanes)), start});
        news["fish"].push_back(jsonOf(fish.back()));
        // The next fish follows after the time it takes to swim 0.6 to 1.2 body lengths. Later
        // fish of a school can thus be listed before they start.
        start += timeOf((0.6 + random.below(600) / 1000.) * kind.length / kind.speed);
    }
}

// ---- shots

std::string FishingTable::accountAt(int seat) const {
    const Person* person = personAt(seat);
    return person ? accountOf(*person) : seatAccount(seat);
}

bool FishingTable::shoot(int seat, int number, double angle, int power) {
    // The new shot and those in flight must be covered together: 30 for this one and two flying at
    // 20 each need a balance of 70.
    Money reserved = power * stake;
    int flying = 0;
    for (const Shot& shot : shots)
        if (shot.seat == seat) ++flying, reserved += shot.cost;
    auto& times = fired[std::size_t(seat)];
    // Keeps only the shots of the last second, so the limit slides along instead of starting
    // afresh each second.
    std::erase_if(times, [this](Clock::Time one) { return now - one >= 1s; });
    if (times.size() >= sea::shotsPerSecond || flying >= sea::mostInFlight ||
        reserved > services.ledger.balance(accountAt(seat)))
        return false;
    times.push_back(now);
    shots.push_back({seat, number, angle, power * stake, now});
    news["shots"].push_back(
        {{"seatindex", seat}, {"shot", number}, {"angle", angle}, {"power", power}, {"at", now.count()}});
    return true;
}

// Books the cost and the win of a shot. A shot at a fish that is already dead or gone costs nothing.
void FishingTable::hit(std::list<Shot>::iterator shot, int id) {
    Json ended{{"seatindex", shot->seat}, {"shot", shot->number}};
    const auto target = std::ranges::find(fish, id, &Fish::id);
    // A fish of a school that hasn't started yet can't be hit.
    if (target != fish.end() && target->start <= now) {
        // Robots get an empty script, so their prize is always drawn by `prizeOf`. For a person,
        // "win" or "lose" settles the result without a draw.
        const std::string account = accountAt(shot->seat),
                          script = personAt(shot->seat) ? services.script(spec.id) : std::string();
        const sea::Kind& kind = kinds()[std::size_t(target->kind)];
        const Money prize = script == "win"    ? shot->cost * kind.multiple
                            : script == "lose" ? 0
                                               : prizeOf(kind, shot->cost, random);
        services.ledger.move(account, "house", shot->cost, "shot");
        if (prize > 0) services.ledger.move("house", account, prize, "catch");
        ended.update({{"fish", id}, {"income", prize}});
        // A fish that pays nothing stays alive for further shots.
        if (prize > 0) fish.erase(target);
    }
    news["ended"].push_back(std::move(ended));
    // Comes last, as the lines above still read the shot.
    shots.erase(shot);
}

// ---- robots

// A robot shoots at one fish for a while, and aims at the place where the fish will be.
void FishingTable::playRobot(int seat) {
    RobotState& robot = robotStates[std::size_t(seat)];
    if (now < robot.next) return;
    robot.next = now + timeOf(0.25 + random.below(500) / 1000.);
    // Looked up by id each time, since the fish may have been caught or have left since the last
    // shot.
    auto target = std::ranges::find(fish, robot.target, &Fish::id);
    if (target == fish.end() || random.chance(0.1)) {
        if (fish.empty()) return;
        target = fish.begin() + random.below(int(fish.size()));
        robot.target = target->id;
        // Multiplying two draws favours weak shots. If `mostPower` were 10, draws of 5 and 5 would
        // give 3, and even 9 and 9 only 9.
        robot.power = 1 + random.below(sea::mostPower) * random.below(sea::mostPower) / sea::mostPower;
    }
    const sea::Position from = sea::cannonOf(seat);
    sea::Position to = from;
    // The first pass has no distance and finds where the fish is now. Each further pass takes the
    // flight time to the last place and looks where the fish will be by then, which brings the aim
    // closer.
    for (int tries = 0; tries < 4; ++tries) {
        const double seconds = std::hypot(to.x - from.x, to.y - from.y) / sea::shotSpeed;
        const auto pose = poseOf(*target, now + timeOf(seconds));
        // The fish will be gone or outside the sea when the shot arrives, so the robot drops it
        // and picks another on its next turn.
        if (!pose || pose->at.x < 0 || pose->at.x > sea::seaWidth || pose->at.y < 0 || pose->at.y > sea::seaHeight)
            return void(robot.target = 0);
        to = pose->at;
    }
    shoot(seat, ++robot.shots, std::atan2(to.y - from.y, to.x - from.x), robot.power);
}

void FishingTable::followRobotShots() {
    for (auto next = shots.begin(); next != shots.end();) {
        // Moves on before `hit()` can erase this shot. Erasing from a list leaves iterators to the
        // other shots valid.
        const auto shot = next++;
        if (!robots[std::size_t(shot->seat)]) continue;
        const sea::Position at = sea::flightOf(shot->seat, shot->angle, secondsOf(now - shot->at)).at;
        const auto struck = std::ranges::find_if(fish, [&](const Fish& one) {
            const auto pose = poseOf(one, now);
            // A fish kept only for late hits has no pose at this time, so robots can't strike it.
            return pose && sea::strikes(at, kinds()[std::size_t(one.kind)], *pose);
        });
        if (struck != fish.end()) hit(shot, struck->id);
    }
}
}  // namespace standin::multiplayer
