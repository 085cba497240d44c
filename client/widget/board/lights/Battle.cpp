/*
 * Queues a battle as steps, while the first sounds and the hero's dash start at once. The hero
 * leaves, the banners meet, the boss enters, and the fighters take turns until the winner's
 * ultimate move; then `done` is called. The steps keep references to the hero and to the boss's
 * data, so both must last until the end. The hero must be in the arena before fight() is called.
 */
#include "client/widget/board/lights/Battle.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"
#include "engine/motion/Random.h"

namespace boards {

namespace {

// Returns a reference, not a copy, because Arena::play() goes on using the chosen move. The list
// must not be empty.
template <class List>
const auto& anyAmong(const List& list) {
    return list[std::size_t(randomBelow(int(list.size())))];
}

Who foeOf(Who who) { return who == Who::hero ? Who::boss : Who::hero; }

}  // namespace

// The fighters alternate until the loser has had `endured` turns, and then the winner ends the
// battle. With the hero as opener and winner and 2 endured, that gives hero, boss, hero, boss,
// hero; if the boss opens, the first of these falls away.
std::vector<Who> turnsOf(Who opener, Who winner, int endured) {
    std::vector<Who> turns;
    for (Who who = opener; endured > 0; who = foeOf(who)) {
        turns.push_back(who);
        endured -= who != winner;
    }
    turns.push_back(winner);
    return turns;
}

Battle::Battle(Views views, Scope& scope) : views(views), scope(scope), steps(scope) {}

void Battle::fight(const Fighter& boss, Who winner, Done done) {
    Actor& hero = *views.arena.actor(Who::hero);
    assets.soundManager.stopAllBgMusic();
    playEffect("hitSlot", scope.guard([] { playEffect("flying_out"); }));
    hero.pose("dash");
    steps.wait(0.5);
    steps.thenCall([&hero] {
        hero.go(0, 1);
        hero.scope().clock().tween(hero, 0.3, {{Property::alpha, 0}}, {.delay = 0.7});
    });
    steps.wait(1);
    addVersus(boss);

    const auto turns = turnsOf(randomBelow(2) ? Who::hero : Who::boss, winner, 2 + randomBelow(2));
    const auto fighterOf = [&](Who who) -> const Fighter& { return who == Who::hero ? hero.fighter : boss; };
    steps.thenCall([&hero, &opener = fighterOf(turns.front())] {
        hero.pose("idle");
        hero.alpha(1);
        hero.x(960);
        hero.go(heroAt.x, 0.5);
        playEffect(anyAmong(opener.openings));
    });
    for (std::size_t i = 0; i < turns.size(); ++i) {
        // The longer first wait covers the hero's return and the opener's words.
        steps.wait(i == 0 ? 2.5 : 1);
        addTurn(turns[i], fighterOf(turns[i]), i + 1 == turns.size());
    }
    steps.thenCall(std::move(done));
}

void Battle::addVersus(const Fighter& boss) {
    steps.thenCall([this, &boss] {
        scope.clock().tween(views.slot, 0.5, {{Property::alpha, 0}});
        playEffect("vs");
        playMusic(boss.music);

        Node& versus = views.arena.floor().make<Node>();
        Clock& motion = versus.scope().clock();
        const auto [width, height] = journey::banner;
        const auto slideIn = [&](Name key, double outside, double inside, double y) {
            Image& banner = put(versus, Picture{key, Media::Game}, {outside, y, width, height});
            motion.tween(banner, 0.5, {{Property::x, inside}});
            motion.tween(banner, 0.5, {{Property::x, outside}}, {.delay = 3});
        };
        slideIn(views.arena.actor(Who::hero)->fighter.banner, 960, 960 - width, 200);
        slideIn(boss.banner, -width, 0, 140);
        Node& sign = groupAt(versus, {480, 320});
        putCentred(sign, journey::versus, {});
        sign.scale(2);
        sign.alpha(0);
        motion.tween(sign, 0.5, {{Property::alpha, 1}, {Property::scaleX, 1}, {Property::scaleY, 1}}, {.delay = 0.5});
        motion.tween(sign, 0.5, {{Property::alpha, 0}, {Property::scaleX, 2}, {Property::scaleY, 2}}, {.delay = 3});
        motion.after(3, [this, &boss, &versus] {
            put(views.grounds, Picture{boss.ground, Media::Game}, journey::ground);
            views.arena.enter(Who::boss, boss, bossAt);
            // The boss has just joined the same layer and would cover the banners while they
            // leave.
            versus.raise();
        });
        motion.after(3.5, [&versus] { versus.dispose(); });
    });
    steps.wait(3.5);
}

void Battle::addTurn(Who who, const Fighter& fighter, bool ultimate) {
    steps.then([=, this, &fighter](Done next) {
        // The boss enters only during the versus scene, so the actor is looked up when the turn
        // runs, not when it is queued.
        Actor& actor = *views.arena.actor(who);
        if (!ultimate || who == Who::hero) actor.raise();
        views.arena.play(anyAmong(ultimate ? fighter.ultimates : fighter.attacks), [=, &actor] {
            // After the ultimate move, the winner keeps the pose in which the move left him.
            if (!ultimate) actor.pose("idle");
            next();
        });
    });
}

}  // namespace boards
