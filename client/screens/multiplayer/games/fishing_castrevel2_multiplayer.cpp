/*
 * Runs the client side of a shared shooting game in which the server settles each catch. Every
 * event is read into a few fields and then played into the sea: clock first, then fish, shots and
 * results, and last the seats. Touches only record a target and a wish to shoot; a timer on every
 * tick turns them into shots, shows them at once and sends them. When the sea reports a strike by
 * the player's own shot, that goes to the server too, and the answer comes back as an ended shot.
 * The seat must be taken before the cannons and power buttons can be used.
 */
#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/fishing/Cannon.h"
#include "client/widget/fishing/greatFish.h"
#include "client/widget/fishing/Lights.h"
#include "client/widget/fishing/NetsAndCoins.h"
#include "engine/display/fingertip.h"

#include <algorithm>
#include <cmath>

namespace multiplayer::fishing {

// A touch in the water aims and shoots; a finger that stays down goes on shooting. The client numbers the player's
// shots and reports which fish they strike. The server decides whether a fish is caught.
class Main : public ServerTable {
public:
    // The comma expression puts the lights into the scene before the sea. The rest follows in the
    // order in which the members are declared, whatever the order written here.
    explicit Main(const MultiplayerSpec& spec)
        : ServerTable(spec),
          sea((scene.make<Lights>(), scene.make<Sea>())),
          netsAndCoins(scene.make<NetsAndCoins>()),
          guns(scene.make<Node>()),
          controls(scene.make<Node>()),
          firing(scope(), everyTick, 0, [this] { fireIfDue(); }) {
        sea.struck.connect(scope(), [this](const Shot& shot, const Sea::Fish& fish) { strike(shot, fish); });
        firing.start();
    }

private:
    // The division is cut to whole ticks, and the one added makes the pause longer than the exact
    // share, so the client stays below the permitted rate. With 60 ticks and 7 shots a second, 60
    // / 7 gives 8, and the pause is 9 ticks.
    static constexpr std::int64_t ticksBetween = ticksPerSecond / rules::fishing::shotsPerSecond + 1;
    static constexpr int greatMultiple = 40, lordlyMultiple = 80;

    // ---- what the server sends

    struct ShotEnd {
        int seat = 0, shot = 0, fish = 0;
        Money income = 0;
        void read(const Fields& fields) { fields("seatindex", seat)("shot", shot)("fish", fish)("income", income); }
    };
    // Each event sets these values anew.
    std::optional<Milliseconds> tableTime;
    std::vector<Sea::Fish> fish;
    std::vector<Shot> shotsOfOthers;
    std::vector<ShotEnd> ended;

    void read(const Fields&, const Fields&, const Fields& event) override {
        event("now", tableTime)("fish", fish)("shots", shotsOfOthers)("ended", ended);
    }

    // The order matters. Old shots of a seat go before new ones are added, or the new ones would
    // vanish too. Fish come before the results, so that a catch can find a fish sent with the same
    // event, and shots come before them, so that a shot that starts and ends in one event is
    // removed.
    void showEvent(const Event& event) override {
        if (tableTime) sea.syncTime(*tableTime);
        if (event == news::welcome) takeSeat();
        const bool cameAgain = event == news::status && event.seat != mySeatIndex();
        if (event == news::left || event == news::joined || cameAgain) sea.removeShots(event.seat);
        for (const Sea::Fish& one : fish) {
            sea.add(one);
            if (event != news::welcome) announce(one);
        }
        for (const Shot& shot : shotsOfOthers) showShot(shot);
        for (const ShotEnd& end : ended) showEnd(end);
        showSeats();
    }

    void takeSeat() {
        sea.viewFrom(mySeatIndex());
        // This destroys the old cannons and buttons, so the pointers to them are stale until the
        // lines below have set them all again. The view must already be turned, because the places
        // of the cannons depend on it.
        guns.clear(), controls.clear();
        for (int seat = 1; seat <= spec.seats; ++seat)
            cannons[std::size_t(seat)] =
                &guns.make<Cannon>(sea.asSeen(rules::fishing::cannonOf(seat)), seat == mySeatIndex());
        // The buttons reach from 112 to 52 on either side of the cannon's x, which leaves 104 free
        // for the cannon between them.
        constexpr double side = 60, gap = 52;
        const double x = cannon(mySeatIndex()) ? cannon(mySeatIndex())->x() : centre().x;
        const double y = spec.extent().height - side - 6;
        less =
            &putButton(controls, Hue::calm, "−", {x - gap - side, y, side, side}, [this] { choosePower(power - 1); });
        more = &putButton(controls, Hue::calm, "+", {x + gap, y, side, side}, [this] { choosePower(power + 1); });
        hint = NodeLink(&putTag(controls, translate("tap_to_shoot"), {centre().x, 500}));
        choosePower(power);
    }

    void announce(const Sea::Fish& one) {
        const auto kinds = rules::fishing::kinds();
        if (one.kind < 0 || one.kind >= int(kinds.size())) return;
        const auto& kind = kinds[std::size_t(one.kind)];
        if (kind.multiple < lordlyMultiple || entrance.get()) return;
        entrance = NodeLink(&netsAndCoins.make<Entrance>(kind.name, kind.multiple));
        entrance.get()->at(0, 160);  // any lower, and buttons would hide the fish
        playSound(sfx::turn);
    }

    // Shots still in flight count as paid. With a deposit of 1000, a stake of 10 and two shots of
    // power 3 under way, the cannon shows 940.
    void showSeats() {
        for (int seat = 1; seat <= spec.seats; ++seat)
            if (Cannon* one = cannon(seat)) {
                const bool held = table().seats.contains(seat);
                if (!held) sea.removeShots(seat);  // a robot has left; the server doesn't say how its shots end
                const Seat& holder = entryOf(table().seats, seat);
                one->visible(held);
                one->show(holder.name, holder.deposit - sea.powerInFlight(seat) * stake());
            }
        if (Cannon* own = cannon(mySeatIndex())) own->showPower(power, power * stake());
    }

    void showShot(const Shot& shot) {
        Cannon* one = cannon(shot.seat);
        // The player's own shots are already in the sea since fireIfDue, so showing them again
        // would double them.
        if (!one || shot.seat == mySeatIndex()) return;
        sea.shoot(shot);
        one->showPower(shot.power, shot.power * stake());
        one->shoot(sea.asSeen(shot.angle));
    }

    // The shot is removed in any case. Without an income, or if the fish is no longer there to be
    // hauled in, nothing more is shown.
    void showEnd(const ShotEnd& end) {
        const auto [seat, number, struck, income] = end;
        sea.removeShot(seat, number);
        Cannon* one = cannon(seat);
        const auto fish = income > 0 ? sea.haul(struck) : std::nullopt;
        if (!fish || !fish->pose || !one) return;
        const auto& kind = rules::fishing::kinds()[std::size_t(fish->kind)];
        const Point at = sea.asSeen(fish->pose->at);
        const bool own = seat == mySeatIndex(), great = kind.multiple >= greatMultiple;
        // The number of coins grows with the multiple up to 40: a multiple of 20 gives 3 + 6 = 9
        // coins, and from 111 on it stays at 40.
        netsAndCoins.pourCoins(at, {one->x(), one->y()}, std::min(40, 3 + kind.multiple / 3));
        if (own) playSound(great ? "fishing_bigcatch" : "fishing_catch");
        if (!own || !great) return showIncome(income, at, own);
        if (Node* before = triumph.get()) before->dispose();
        triumph = NodeLink(&netsAndCoins.make<CatchCelebration>(kind.name, income));
        triumph.get()->at(centre().x, 330);
    }

    void showIncome(Money income, Point at, bool own) {
        auto& amount = netsAndCoins.make<Node>();
        // Keeps the amount readable near the edges: a fish caught at x = 30 shows its amount at x
        // = 100.
        amount.at(std::clamp(at.x, 100., 860.), std::clamp(at.y, 110., 520.));
        putWords(amount, signedMoney(income), {}, 300, own ? 40 : 26, own ? 0xffe45c : 0xffe890);
        amount.scale(0.4);
        Clock& motion = amount.scope().clock();
        motion.tween(amount, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
        // The amount shrinks instead of fading, so that it can be read to the end.
        motion.tween(amount, 0.4, {{Property::scaleX, 0}, {Property::scaleY, 0}, {Property::y, amount.y() - 40}},
                     {.delay = 1.1, .done = [&amount] { amount.dispose(); }});
    }

    double putGuide(Node& panel, const Area& room) override {
        constexpr std::size_t columns = 8;
        constexpr double pitch = 98, picture = 66;
        const auto kinds = rules::fishing::kinds();
        const double width = room.width / columns;
        for (std::size_t first = 0; first < kinds.size(); first += columns) {
            const auto row = kinds.subspan(first, std::min(columns, kinds.size() - first));
            // Centres a row that isn't full. In a room 800 wide a column is 100 wide, so three
            // fish start at (800 - 200) / 2 = 300 from its left edge.
            Spot middle{room.x + (room.width - width * double(row.size() - 1)) / 2,
                        room.y + pitch * double(first / columns) + picture / 2};
            for (const auto& kind : row) {
                putFish(panel, kind.name, middle, {width - 10, picture});
                putWords(panel, "×" + std::to_string(kind.multiple), {middle.x, middle.y + 45}, width, 20, 0xffe45c);
                middle.x += width;
            }
        }
        // The height counts a row that is only partly filled as a whole one: 20 kinds take 3 rows,
        // so 3 * 98 + 6 = 300.
        return pitch * std::ceil(double(kinds.size()) / columns) + 6;
    }

    // ---- shooting

    void touched(std::span<const Touch> touches) override {
        for (const Touch& touch : touches) {
            if (&touch.target != children().front().get() || missesButton(touch)) continue;
            // A new finger takes over from the one before, whose further moves are then ignored.
            // The wish outlives the finger, so a tap that ends before the next tick still shoots.
            if (touch.phase == Touch::began) shotWanted = true, finger = touch.id;
            if (touch.id != finger) continue;
            target = toOwn(touch.at);
            if (touch.phase == Touch::ended || touch.phase == Touch::cancelled) finger = -1;
        }
    }

    // A tap just beside a button for the power is meant for the button. A shot would cost money.
    bool missesButton(const Touch& touch) const {
        // The place where the touch began decides, so a finger that started in open water may
        // slide past a button and go on shooting.
        return std::ranges::any_of(std::array{less, more}, [&](const Button* button) {
            return button && widened(button->bounds(*this), tapSlip).contains(toOwn(touch.begin));
        });
    }

    void fireIfDue() {
        const std::int64_t now = Ticker::current().now();
        Cannon* own = cannon(mySeatIndex());
        // A tap made during the pause keeps its wish until the next shot is due.
        if ((!shotWanted && finger < 0) || !own || now < nextShot) return;
        shotWanted = false;
        // Counts what the player can still pay in units of power. A deposit of 95 at a stake of 10
        // with power 4 in flight leaves 9 - 4 = 5. If nothing is left, the tap has already been
        // used up and doesn't shoot later.
        const Money left = table().deposit / stake() - sea.powerInFlight(mySeatIndex());
        if (left < 1 || sea.shotsInFlight(mySeatIndex()) >= rules::fishing::mostInFlight) return;
        if (left < power) choosePower(int(left));
        nextShot = now + ticksBetween;
        if (Node* shownHint = hint.get()) shownHint->dispose();
        const double seen = std::atan2(target.y - own->y(), target.x - own->x());
        // The server gets the angle as it sees the table. showShot uses the same asSeen for the
        // opposite direction, so for angles it has to be its own inverse.
        const Shot shot{mySeatIndex(), ++shots, power, sea.asSeen(seen), sea.now()};
        sea.shoot(shot);
        own->shoot(seen);
        playSound("fishing_shot");
        send(ask::shoot, {{"shot", shot.number}, {"angle", shot.angle}, {"power", shot.power}});
        showSeats();
    }

    void strike(const Shot& shot, const Sea::Fish& fish) {
        // A net is cast for the shots of all seats, but only the player's own strikes are reported
        // below. The fish must have a pose here.
        netsAndCoins.castNet(sea.asSeen(fish.pose->at), 110 + 12 * shot.power);
        if (shot.seat != mySeatIndex()) return;
        playSound("fishing_net");
        send(ask::hit, {{"shot", shot.number}, {"fish", fish.id}});
    }

    // Keeps the power between 1 and the most allowed. Both buttons are used without a check, so
    // takeSeat must have made them.
    void choosePower(int wanted) {
        if (std::exchange(power, std::clamp(wanted, 1, rules::fishing::mostPower)) != power) playSound("fishing_power");
        if (Cannon* own = cannon(mySeatIndex())) own->showPower(power, power * stake());
        allow(*less, power > 1);
        allow(*more, power < rules::fishing::mostPower);
    }

    Money stake() const { return table().stake; }
    // Seats count from 1, so slot 0 of the array stays empty. A seat out of range gives null, as
    // does one whose cannon hasn't been made yet.
    Cannon* cannon(int seat) const { return seat >= 1 && seat <= spec.seats ? cannons[std::size_t(seat)] : nullptr; }

    Sea& sea;
    NetsAndCoins& netsAndCoins;
    Node &guns, &controls;
    Cannon* cannons[rules::fishing::seats + 1] = {};
    Button *less = nullptr, *more = nullptr;
    NodeLink hint, triumph, entrance;
    Point target;
    bool shotWanted = false;  // a tap has asked for a shot, which may be due after the finger has gone
    int finger = -1;          // the finger that is held down
    int power = 1, shots = 0;
    std::int64_t nextShot = 0;
    // Declared last, so that it is destroyed first and can't call fireIfDue when other members are
    // already gone.
    Timer firing;
};

}  // namespace multiplayer::fishing

namespace multiplayer {
extern const TableMaker fishing_castrevel2_multiplayer = tableOf<fishing::Main>;
}  // namespace multiplayer
