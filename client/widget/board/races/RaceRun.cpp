/*
 * Moves the racers and the track in three phases. At the start the track stands still; then it
 * scrolls, and speeds are relative to the screen; at the end it stands again until a racer is at
 * the right edge. Each tick() moves the racers, then the guest, then the pictures, and reports
 * what has happened. A leg ends when a ground picture wraps round to the right, and scroll() then
 * deals new speeds, up to the leg with the finish line.
 */
#include "client/widget/board/races/RaceRun.h"

#include "engine/motion/Random.h"

#include <algorithm>

namespace boards {

namespace {

constexpr int finishLeg = 4;

// Makes a racer faster if necessary, so that it is half a neck ahead of `other` while the finish line is in sight: from
// 95 to 130 ticks after the line's leg has begun.
void outrun(RaceRun::Racer& racer, const RaceRun::Racer& other) {
    // The distance changes evenly, so if it is at least 45 at both ends of this span, it is so in
    // between. From 50 behind, the racer must gain 95 / 95 = 1 a tick. From 175 ahead it may lose
    // 130, and the later end decides: at most 1 a tick.
    for (const double ticks : {95, 130})
        racer.speed = std::max(racer.speed, other.speed + (other.x + 45 - racer.x) / ticks);
}

}  // namespace

RaceRun::RaceRun(Name kind, const Placing& placing, const Hints& hints) : kind(kind), placing(placing), hints(hints) {
    dealSpeeds();
}

RaceRun::Events RaceRun::tick() {
    Events events;
    moveRacers();
    moveGuest(events);
    const double lead = std::ranges::max(racers, {}, &Racer::x).x;
    if (phase == Phase::start && lead > 200) {
        phase = Phase::running;
        // From now on the track moves instead: a racer that ran at 28 a tick now gains 3.5 a tick
        // on the screen.
        addToSpeeds(-trackSpeed);
    }
    if (phase == Phase::running) {
        ++frame;
        scroll(events);
        events.announced = frame == 170 && kind != "normal";
        events.rush = frame == 200;
        events.scene = frame == 270 && kind != "normal";
        if (events.scene) playScene();
    }
    events.over = phase == Phase::end && lead >= edge;
    return events;
}

// Moves all racers. A racer that reaches the right edge stays there, and the others fall back.
void RaceRun::moveRacers() {
    for (Racer& one : racers) {
        if (one.fallen) {
            // A fallen racer lies still on the ground, so it moves with the track and its own
            // speed is ignored.
            one.x -= phase == Phase::running ? trackSpeed : 0;
        } else if (one.x <= edge) {
            one.x += one.speed;
        } else {
            one.x = edge;
            // The speed is passed by value, which matters because this racer's own speed changes
            // too. If it ran at 4 and another at 1, they now have 0 and -3.
            addToSpeeds(-one.speed);
        }
    }
}

void RaceRun::moveGuest(Events& events) {
    if (!guest) return;
    events.guestGone = kind == "jackpot" && guest->x >= 960 + track::pegasus.width;
    if (events.guestGone) return guest.reset();
    guest->x += guest->speed;
}

void RaceRun::scroll(Events& events) {
    scrolled += trackSpeed;
    // This comes before the leg is counted up below, so the distance is still 0 in the tick in
    // which the last leg begins, and the finish line is then exactly at `finishAt`.
    if (leg >= finishLeg) sinceFinishLeg += trackSpeed;
    for (auto* pair : {&grounds, &farRails, &nearRails})
        for (double& x : *pair) x -= trackSpeed;

    if (leg > finishLeg) {
        const auto ground = std::ranges::find_if(grounds, [](double x) { return x <= -705; });
        if (ground != grounds.end()) halt(std::size_t(ground - grounds.begin()));
        return;
    }
    for (auto* pair : {&farRails, &nearRails})
        for (double& x : *pair)
            if (x < -track::rail.width) x += 2 * track::rail.width;
    for (double& x : grounds) {
        if (x >= -track::ground.width) continue;
        x += 2 * track::ground.width;
        events.finishLeg = ++leg == finishLeg;
        if (leg < finishLeg) dealSpeeds();
        if (leg == finishLeg) dealLastSpeeds();
    }
}

void RaceRun::halt(std::size_t ground) {
    grounds[ground] = farRails[ground] = -705;
    phase = Phase::end;
    // The track stands still again, so speeds must include its speed once more.
    addToSpeeds(trackSpeed);
    if (guest) guest->speed += trackSpeed;
}

void RaceRun::addToSpeeds(double more) {
    for (Racer& one : racers) one.speed += more;
}

void RaceRun::dealSpeeds() {
    constexpr double least[] = {28, -2.5, -3, -3}, boost[] = {1.5, 3, 3};
    for (int number = 1; Racer & one : racers) {
        // The first leg starts on a track that stands still, so its least speed is above that of
        // the track. The later values are relative to the moving track, so a racer can fall back.
        // There is one value for each leg before the last.
        one.speed = least[leg] + 5 * randomUnit();
        if (leg < std::ssize(hints) && hints[std::size_t(leg)] == number) one.speed += boost[leg];
        ++number;
    }
}

void RaceRun::dealLastSpeeds() {
    const Racer& leader = *std::ranges::max_element(racers, {}, &Racer::x);
    double brisk = 0;
    for (Racer& one : racers) {
        // The golden racer keeps the speed that playScene() gave it, unless it is also placed.
        if (one.golden) continue;
        one.speed = 3 * randomUnit() - 1.5;
        if (one.speed >= 1) brisk = 1;
    }
    Racer &first = racer(placing.first), &second = racer(placing.second);
    // Makes up the gap to the leader in 77 ticks, with something to spare. A racer 154 behind gets
    // 154 / 77 + 2 = 4, or 5 if an unplaced racer is brisk.
    const auto catchUp = [&](const Racer& one) { return (leader.x - one.x) / 77 + 2 + brisk; };
    first.speed = &first == &leader ? brisk + 1 : catchUp(first);
    second.speed = &second == &leader ? brisk + 0.5 : catchUp(second);

    // With the speeds chosen above, the placed racer that comes from further back would overtake the other, since it is
    // faster. So the right order is ensured here.
    for (const Racer& one : racers)
        if (!placed(one) && !one.fallen) outrun(second, one);
    // This must come last, since it builds on the speed that the second racer has only now been
    // given.
    outrun(first, second);
}

void RaceRun::playScene() {
    if (kind == "multiplier") {
        // Placed racers count as far behind, so the one that falls is the foremost of the others.
        const auto unplacedX = [&](const Racer& one) { return placed(one) ? -1e9 : one.x; };
        std::ranges::max_element(racers, {}, unplacedX)->fallen = true;
    } else if (kind == "multiwin") {
        Racer& one = racer(placing.extra);
        one.golden = true;
        // Brings the racer to the right edge in 85 ticks: from 390 it needs 510 / 85 = 6 a tick.
        one.speed = (edge - one.x) / 85;
    } else if (kind == "jokerwin") {
        guest = {-track::joker.width, edge / 85};
    } else {
        guest = {-track::pegasus.width, (960. + track::pegasus.width) / 76};
    }
}

bool RaceRun::placed(const Racer& one) const {
    // The number follows from the address, so `one` must be an element of `racers` and not a copy.
    const auto number = &one - racers.data() + 1;
    return number == placing.first || number == placing.second;
}

}  // namespace boards
