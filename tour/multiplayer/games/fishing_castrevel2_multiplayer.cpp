/*
 * Plays a whole visit at the fishing table and compares what the client shows with what the server
 * has sent. A hook on the server's lines records the kind of each fish, the power of shots and who
 * has caught what, while a hook after each tick records where the fish were last seen. The checks
 * of coins, seats, signs and panels read these shared records. The steps of playGame depend on
 * their order, since later ones start from the cannon's power and the scripted outcomes that
 * earlier ones leave behind.
 */
#include "client/global.h"
#include "client/widget/fishing/Cannon.h"
#include "client/widget/fishing/greatFish.h"
#include "client/widget/fishing/NetsAndCoins.h"
#include "client/widget/fishing/Sea.h"
#include "records/multiplayer/Fishing.h"
#include "tour/multiplayer/TableGuest.h"

#include <sstream>

namespace multiplayer::fishing_castrevel2_multiplayer_tour {

class FishingVisit : public TableGuest {
public:
    // The hook is set before play() is called, so that the messages which name the fish and their
    // kinds are recorded from the start. A catch of a fish that isn't in kinds would make kinds.at
    // throw.
    explicit FishingVisit(Visit& visit) : TableGuest(visit) { listen(); }

private:
    using Sea = fishing::Sea;

    // Checks the seat first, so that a lost place at the table is reported in words before the
    // result of find is dereferenced.
    const Sea& sea() const {
        must(atTable(), "the player isn't at the table any more");
        return *world.find<Sea>();
    }
    Money stake() const { return table().at("stake"); }
    // Every seat has a cannon of the same type, so the one with the player's name in it is taken.
    const Node& cannon() const {  // the player's own
        return *world.find(
            [this](Node& node) { return dynamic_cast<fishing::Cannon*>(&node) && world.sees("Mira", in(node)); });
    }
    int flying() const { return sea().shotsInFlight(int(table().at("seatindex"))); }

    // Reads the server's messages about shots and fish on their way to the client.
    void listen() {
        // One call may bring several messages, one to a line, each a JSON text of its own. The
        // hook only reads: lines is copied into the stream and goes on unchanged.
        world.connections.editServerLines = [this](std::string& lines) {
            std::istringstream messages(lines);
            for (std::string text; std::getline(messages, text);) {
                const Json message = Json::parse(text), &data = field(message, "data");
                // Kinds are never removed, because the kind of a fish is looked up after its end,
                // when the catch is judged.
                for (const Json& fish : listOf(field(data, "fish"))) kinds[fish.at("id")] = fish.at("kind");
                for (const Json& shot : listOf(field(data, "shots"))) powers[shot.at("seatindex")] = shot.at("power");
                for (const Json& end : listOf(field(data, "ended"))) {
                    // A shot that ends without income is no catch. If it were recorded, judgeCoins
                    // would accept coins that run to a player who has won nothing.
                    if (numberOf(field(end, "income")) <= 0) continue;
                    catches[end.at("seatindex")] = world.stage.ticker().now();
                    incomes.insert("+" + world.written(end.at("income").get<Money>()));
                    // Catches of all seats count for the coins and the amounts, but only one at
                    // the seat that the message gives as the client's own replaces caught. So
                    // showsCatch and judgeTriumph aren't misled by another player's luck.
                    if (end.at("seatindex") == field(data, "table", "seatindex")) caught = end;
                }
            }
        };
    }

    // The more a shot costs, the larger the cannon must be.
    bool looksAs(const Node& gun, int power) const {
        // The integer division gives one barrel picture to three powers: 1 and 3 give 3 / 3 = 1
        // and 5 / 3 = 1, while 4 gives 6 / 3 = 2.
        return shows(numbered(fishing::barrelPicture.key, (power + 2) / 3), in(gun));
    }

    // Compares two directions from the cannon's origin, one to the tip of the barrel and one to
    // the target, both on the stage, so that a turned cannon needs no special case. They may
    // differ by 0.1 radians, almost 6 degrees. Only barrel 1 is looked for, so the cannon must
    // have a power from 1 to 3, as it has whenever shoot is called here.
    bool aimsAt(const Node& gun, Point at) const {
        const Node& barrel = *find(numbered(fishing::barrelPicture.key, 1), in(gun));
        const Point from = gun.toStage({}), tip = barrel.toStage({fishing::barrelPicture.width, barrel.pivot().y});
        const double off = std::atan2(tip.y - from.y, tip.x - from.x) - std::atan2(at.y - from.y, at.x - from.x);
        return std::abs(off) < 0.1;
    }

    // Coins may run only to players who have just caught something.
    void judgeCoins() const {
        // A catch accounts for coins for three seconds. The place of the seat's cannon goes
        // through asSeen before it is compared, since coins run on the sea as the client turns it,
        // and may be up to 2 away from the target.
        constexpr std::int64_t onTheirWay = 3 * ticksPerSecond;
        const auto* netsAndCoins = world.find<fishing::NetsAndCoins>();
        for (const Point to : netsAndCoins ? netsAndCoins->coinTargets() : std::vector<Point>{}) {
            const bool earned = std::ranges::any_of(catches, [&](const auto& one) {
                const Point at = sea().asSeen(rules::fishing::cannonOf(one.first));
                return world.stage.ticker().now() - one.second < onTheirWay && std::hypot(at.x - to.x, at.y - to.y) < 2;
            });
            must(earned, "coins run to somebody who has caught nothing");
        }
        // Beneath the rays of a great catch, the amount is still being counted up, and stands there only in part.
        if (!netsAndCoins || find(fishing::raysPicture.key)) return;
        // Only texts that begin with a plus are taken for amounts. The set holds the winnings of
        // every seat since the visit began, because signs of several catches may stand at the same
        // time.
        for (const std::string& text : textsIn(*netsAndCoins))
            must(!text.starts_with('+') || incomes.contains(text), "nobody has caught " + text);
    }

    // The rules must show the value of each fish below it.
    void judgeRules() override {
        for (const auto& kind : rules::fishing::kinds())
            must(world.sees("×" + std::to_string(kind.multiple),
                            near(*find(fishing::fishPicture(kind.name) + "0001"), {30, 60})),
                 "the rules promise something else for " + std::string(kind.name));
    }

    // The sign is expected at the fish's last seen place, but kept away from the edges. A fish
    // last seen at (40, 600) gives (100, 520), and the amount must stand in the square from (40,
    // 460) to (160, 580). The income passed in is the whole one, before the price of the shot is
    // taken off.
    bool showsCatch(Money income) const {
        const Point at = places.at(caught.at("fish"));
        const Point sign{std::clamp(at.x, 100., 860.), std::clamp(at.y, 110., 520.)};
        return world.sees("+" + world.written(income), within({sign.x - 60, sign.y - 60, 120, 120}));
    }

    // The panel of a great catch must show the fish and, at the end, the whole amount that it brings.
    void judgeTriumph() {
        // The rays must be on the screen already, which the loop in catchAGreatOne ensures. Their
        // parent is taken as the panel, so that the same fish swimming in the sea doesn't count.
        const Where triumph = in(*find(fishing::raysPicture.key)->parent());
        const auto& kind = rules::fishing::kinds()[std::size_t(kinds.at(caught.at("fish")))];
        must(shows(fishing::fishPicture(kind.name) + "0001", triumph),
             "another fish is celebrated than the player has caught");
        // The amount is counted up, so the whole sum is demanded only after 0.9 + 0.8 = 1.7
        // seconds, with a picture taken on the way.
        world.run(0.9);
        visit.savePicture("triumph");
        world.run(0.8);
        must(world.sees("+" + world.written(caught.at("income").get<Money>()), triumph),
             "the panel of a great catch shows another income");
    }

    // Each player's cannon must stand where the player's shots come from. The sea is turned so that the client's player
    // sees it from the first seat.
    void judgeSeats() const {
        // Each axis is mirrored by itself, and only if the player's own seat differs from seat 1
        // on it. From seat 1 nothing is mirrored. From a seat with the same y but another x, a
        // cannon at x is expected at seaWidth - x, with y unchanged.
        const auto own = rules::fishing::cannonOf(int(table().at("seatindex"))), first = rules::fishing::cannonOf(1);
        for (const Json& seat : table().at("seats")) {
            const auto [x, y] = rules::fishing::cannonOf(int(seat.at("seatindex")));
            const Point place{own.x == first.x ? x : rules::fishing::seaWidth - x,
                              own.y == first.y ? y : rules::fishing::seaHeight - y};
            // The cannon is found by its place and not by its name, so that a name at the wrong
            // cannon is noticed. The next check tests gun for null before the others dereference
            // it.
            const Node* gun = world.find([&](Node& node) {
                const Point at = node.toStage({});
                return dynamic_cast<fishing::Cannon*>(&node) && std::hypot(at.x - place.x, at.y - place.y) < 2;
            });
            const std::string name = seat.at("name");
            must(gun && world.sees(name, in(*gun)), name + " isn't named at his cannon");
            // The price of a flying shot is already taken off the amount shown, as shoot checks
            // for the player, so a seat's deposit is compared only while it has no shot in the
            // air.
            must(sea().shotsInFlight(int(seat.at("seatindex"))) > 0 ||
                     world.sees(world.written(seat.at("deposit").get<Money>()), in(*gun)),
                 "the cannon of " + name + " shows another deposit");
            const auto power = powers.find(seat.at("seatindex"));
            // A seat that hasn't shot yet has no known power and is passed over. So is the
            // player's own seat, since + and − change its cannon before a shot tells of the new
            // power.
            must(power == powers.end() || seat.at("seatindex") == table().at("seatindex") ||
                     looksAs(*gun, power->second),
                 "the cannon of " + name + " has another size than its shots demand");
            must(power == powers.end() || seat.at("seatindex") == table().at("seatindex") ||
                     world.sees(world.written(power->second * stake()), in(*gun)),
                 "the cannon of " + name + " shows another price");
        }
    }

    void hold() { world.stage.press({520, 300}); }
    // The deposit changes when shots hit, so it is compared only after the last one has ended. The
    // world gets 30 seconds for that.
    void release() {
        world.stage.release();
        must(world.runUntil([this] { return flying() == 0; }, 30), "a shot never ends");
        must(world.sees(world.written(world.deposits())), "the player's deposit isn't shown");
    }

    // Shoots until a shot hits a fish, since another player may catch the fish before the shot arrives. Returns the
    // amount that the shot wins.
    Money shoot(const std::string& next, int power = 1) {
        // Needs a cannon that is set to power and no shot of the player in the air. A shot that
        // hits nothing leaves the deposit as it was, which is what keeps the loop going. The
        // result is net: with a stake of 10, power 3 and an income of 60, the deposit rises by 60
        // - 30 = 30, while the sign must show +60. A losing shot returns -30.
        const Money before = world.deposits();
        // Sounds from before would otherwise pass for those of this shot.
        world.heard.clear();
        for (int tries = 0; world.deposits() == before; ++tries) {
            must(tries < 9, "no shot ever hits");
            tapAt({520, 300});
            must(flying() == 1 && world.deposits() == before, "a tap doesn't shoot, or is paid for before it hits");
            must(world.sees(world.written(before - power * stake()), in(cannon())) && world.hears("fishing_shot"),
                 "a shot isn't heard, or isn't taken off the deposit while it flies");
            must(aimsAt(cannon(), {520, 300}), "the player's cannon doesn't point where he shoots");
            must(world.runUntil([this] { return flying() == 0; }, 30), "a shot never ends");
        }
        const Money income = world.deposits() - before;
        if (income > 0)
            must(world.runUntil([&] { return showsCatch(income + power * stake()); }, 1),
                 "the income isn't shown where the fish was");
        must((world.hears("fishing_catch") || world.hears("fishing_bigcatch")) == (income > 0),
             "a catch is silent, or a miss sounds like one");
        if (income > 0) {
            const auto& kind = rules::fishing::kinds()[std::size_t(kinds.at(caught.at("fish")))];
            must(world.hears("fishing_bigcatch") == (kind.multiple >= 40), "a small catch sounds like a great one");
        }
        judgeSeats();
        visit.savePicture(income > 0 ? "caught" : "missed");
        world.run(1);
        must(world.sees(world.written(world.deposits())), "the player's deposit isn't shown");
        // Scripts the outcome of the shot after this one, not of the one just judged, so a call's
        // own result depends on what was scripted before it. An empty string scripts nothing.
        if (!next.empty()) script(next);
        return income;
    }

    // Waits until a new lord, one of the largest fish, is announced. A lord that is swimming in already may be gone
    // before it is judged.
    void watchALord() {
        const auto announced = [this] { return world.find<fishing::Entrance>() != nullptr; };
        world.runUntil([&] { return !announced(); }, 10);
        must(world.runUntil(announced, 300), "no lord is announced");
        world.run(1);
        const Where band = in(*world.find<fishing::Entrance>());
        // Picture and worth must belong to the same kind, so the right fish with the worth of
        // another one doesn't pass.
        must(std::ranges::any_of(rules::fishing::kinds(),
                                 [&](const auto& kind) {
                                     return kind.multiple >= 80 &&
                                            shows(fishing::fishPicture(kind.name) + "0001", band) &&
                                            world.sees("×" + std::to_string(kind.multiple), band);
                                 }),
             "another lord is announced, or with another worth");
        visit.savePicture("lord");
    }

    // Shoots until a great fish is caught, since smaller fish may swim in the way.
    void catchAGreatOne() {
        for (int tries = 0; !shows(fishing::raysPicture.key); ++tries) {
            must(tries < 200, "no great catch is celebrated");
            world.run(0.5);
            // Takes a fish worth at least 80 that is well inside the stage, with x between 180 and
            // 780 and y between 120 and 520, so that it doesn't swim out before the shot arrives.
            // Fish without a pose have no place to aim at. If there is none, the try only waits
            // half a second.
            const auto great = std::ranges::find_if(sea().fish(), [](const Sea::Fish& one) {
                return one.pose && std::abs(one.pose->at.x - 480) < 300 && std::abs(one.pose->at.y - 320) < 200 &&
                       rules::fishing::kinds()[std::size_t(one.kind)].multiple >= 80;
            });
            if (great == sea().fish().end()) continue;
            script("win");
            tapAt(sea().asSeen(great->pose->at));
            world.runUntil([this] { return flying() == 0; }, 30);
            world.run(0.1);
        }
        judgeTriumph();
    }

    void goBroke() {
        // Lines up more losses than the deposit should last for, so that no lucky shot refills it.
        // The power is then raised to the greatest one to use it up quickly.
        for (int shots = 0; shots < 200; ++shots) script("lose");
        while (tryToPress("+") && !world.sees(world.written(rules::fishing::mostPower * stake()), in(cannon()))) {}
        must(looksAs(cannon(), rules::fishing::mostPower), "a stronger shot comes from the same cannon");
        hold();
        must(world.runUntil([this] { return world.find<BuyIn>() != nullptr; }, 120),
             "the player isn't offered to buy in when he has nothing left");
        // Compares with the price of a shot of power 1, whatever the cannon is set to. With a
        // stake of 10, a deposit of 30 still pays for smaller shots, so the offer would come too
        // early.
        must(world.deposits() < stake(), "the player is offered to buy in while he can still shoot");
        world.stage.release();
        world.run(0.3);
        sitDown();
    }

    void playGame() override {
        // Places are kept as the client shows them and stay after a fish is gone, which is when
        // showsCatch asks for them. There may be no sea at some ticks, so it is looked up here
        // without the check in sea().
        world.afterTick = [this] {
            judgeCoins();
            if (const auto* water = world.find<Sea>())
                for (const Sea::Fish& fish : water->fish())
                    if (fish.pose) places[fish.id] = water->asSeen(fish.pose->at);
        };
        const std::string hint = translate("tap_to_shoot");
        must(world.sees(hint), "nothing says how to shoot");
        // The order matters: the first shot must win and scripts a loss, the second must lose
        // exactly one stake and scripts the loss that the shot of power 3 below uses.
        must(shoot("lose") > 0 && shoot("lose") == -stake(), "the shots don't end as they were scripted");
        must(!world.sees(hint), "the hint on how to shoot stays");
        must(!tryToPress("−"), "a shot can cost nothing");
        press("+"), press("+");
        must(buttonOf("−"), "a shot can't get cheaper again");
        must(world.sees(world.written(3 * stake()), in(cannon())),
             "the player's cannon shows another price than it takes");
        // Remembers the look at power 3 before the button is pressed again. 3 and 4 lie on either
        // side of a change of barrel, and the press on "−" below brings back power 3 for the next
        // shot.
        const bool light = looksAs(cannon(), 3);
        press("+");
        must(light && looksAs(cannon(), 4), "a cannon doesn't grow with its shots");
        press("−");
        must(shoot("", 3) == -3 * stake(), "a stronger shot doesn't cost more");

        hold();
        bool othersShoot = false;
        // Looks every 0.02 seconds for 12 seconds, since another player's shot may be in the air
        // only briefly.
        for (int tick = 0; tick < 600; ++tick) {
            world.run(0.02);
            for (int seat = 1; seat <= rules::fishing::seats; ++seat)
                othersShoot |= seat != table().at("seatindex") && sea().shotsInFlight(seat) > 0;
        }
        must(othersShoot, "nobody else shoots");
        judgeSeats();
        visit.savePicture("crowded");
        visit.drawnWithin(60);
        release();

        watchALord();
        catchAGreatOne();

        goBroke();

        // Shots fired while the finger is held may still cost or win something, so the exact sum
        // can't be demanded after the cut. More than half of it shows that the deposit has come
        // back to the balance.
        const Money all = balance() + world.deposits();
        hold();
        world.run(1);
        cutConnection();
        must(world.deposits() == 0 && balance() > all / 2, "the player's deposit doesn't return");
        enter();
    }

    std::map<int, int> kinds, powers;     // the kind of each fish; the power of each seat's latest shot
    std::map<int, Point> places;          // where each fish was seen last
    std::set<std::string> incomes;        // what all players have won, as written on the screen
    std::map<int, std::int64_t> catches;  // when each seat has caught something last
    Json caught;                          // the player's latest catch

    void joinIn() override {
        hold();
        world.run(1);
        must(flying() > 0, "a held finger doesn't shoot");
    }
};

void visit(Visit& visit) { FishingVisit(visit).play(); }

}  // namespace multiplayer::fishing_castrevel2_multiplayer_tour
