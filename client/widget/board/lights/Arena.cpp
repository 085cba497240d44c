/*
 * Plays a move by setting its cues on a clock; when a cue is due, the act() for its type directs a
 * fighter, plays a sound, signals a shake or puts a picture into the scene. That clock belongs to
 * a scope of its own, so interrupt() can end a move without touching the rest. Cues that name a
 * fighter need him to have entered before.
 */
#include "client/widget/board/lights/Arena.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"
#include "engine/motion/Random.h"

namespace boards {

Actor::Actor(const Fighter& fighter, Spot spot) : fighter(fighter), held(poses[0]) {
    const std::string key = fighterPicture(fighter.code, held);
    picture = &putCentred(*this, {key, int(fighterSize.width), int(fighterSize.height)}, {0, -7});
    // The picture bobs in y inside the actor and jerks in x in flinch(), while go() moves the
    // actor itself, so the three motions don't disturb each other.
    scope().clock().tween(*picture, 0.9, {{Property::y, 7}}, {.ease = sineInOut, .repeat = -1, .back = true});
    at(spot.x, spot.y);
}

void Actor::show(Name pose) { picture->texture(assets.gameAssetsManager.texture(fighterPicture(fighter.code, pose))); }

void Actor::pose(Name pose) {
    recovery.cancel();
    show(held = pose);
}

void Actor::flinch() {
    show("hit");
    playEffect(fighter.hurt);
    // The jolt points away from the middle of the stage.
    picture->x(x() < 480 ? -22 : 22);
    scope().clock().tween(*picture, 0.3, {{Property::x, 0}});
    // An earlier recovery would end this pain too soon: after hits at 0 and 0.2 seconds, at 0.3
    // instead of 0.5.
    recovery.cancel();
    recovery = scope().clock().after(0.3, [this] { show(held); });
}

void Actor::go(double toX, double seconds, double toY) {
    scope().clock().tween(*this, seconds, {{Property::x, toX}, {Property::y, toY}});
}

Arena::Arena() : floor_(&make<Node>()), sprays(&make<Node>()), playing(scope()) {}

Actor& Arena::enter(Who who, const Fighter& fighter, Spot at) {
    return *(actors[int(who)] = &floor_->make<Actor>(fighter, at));
}

void Arena::reset() {
    // The cues stop first, since they would reach for fighters who are gone.
    interrupt();
    floor_->clear();
    actors[0] = actors[1] = nullptr;
}

void Arena::play(const Move& move, Done done) {
    // Each call keeps a reference to its cue, so the move must live until it has been played.
    for (const Cue& one : move.cues)
        playing.clock().after(one.second,
                              [this, &one] { std::visit([this](const auto& what) { act(what); }, one.act); });
    playing.clock().after(move.seconds, std::move(done));
}

void Arena::act(const cue::Pose& cue) { actor(cue.who)->pose(cue.pose); }
void Arena::act(const cue::Go& cue) { actor(cue.who)->go(cue.x, cue.seconds, cue.y); }
void Arena::act(const cue::Hit& cue) { actor(cue.who)->flinch(); }
void Arena::act(const cue::Sound& cue) { playEffect(cue.name); }
void Arena::act(const cue::Shake& cue) { shakes(cue.on); }

void Arena::act(const cue::Spray& cue) {
    const auto astray = [&] { return double(int(cue.scatter * (2 * randomUnit() - 1))); };
    putSpray(*sprays, cue.name, {cue.at.x + astray(), cue.at.y + astray()}, cue.seconds);
}

void Arena::act(const cue::Piece& cue) {
    Node& piece = groupAt(*floor_, cue.at);
    Clock& motion = piece.scope().clock();
    const auto [width, height] = cue.size;
    const Spot pivot = cue.pivot.x < 0 ? Spot{width / 2, height / 2} : cue.pivot;
    Node& side = piece.make<Node>();
    // The flip has a node of its own, or a glide of the scale would undo it.
    side.scaleY(cue.upsideDown ? -1 : 1);
    // Puts the pivot on the piece's origin, around which it scales and turns: a picture of 100 by
    // 60 without a pivot starts at -50, -30.
    const Area area{-pivot.x, -pivot.y, width, height};
    if (cue.rate > 0) {
        Clip& clip = put(side, ClipArt{cue.name, Media::Game, cue.rate}, area, motion);
        clip.loops(false);
        clip.pause();
        motion.after(cue.playsAfter, [&clip] { clip.play(); });
    } else {
        put(side, Picture{cue.name, Media::Game}, area);
    }

    piece.scale(cue.scale);
    piece.alpha(cue.alpha);
    // `what` is the index into this list, so the order must match the values of cue::Glide.
    constexpr Property properties[] = {Property::x, Property::y, Property::scaleX, Property::alpha};
    for (const auto& [what, to, seconds, after] : cue.glides) {
        const To goal = what == cue::Glide::turn ? To(Tilt::rotation, Angle::turns(to)) : To(properties[what], to);
        motion.tween(piece, seconds, {goal}, {.delay = after});
        if (what == cue::Glide::scale) motion.tween(piece, seconds, {{Property::scaleY, to}}, {.delay = after});
    }
    motion.after(cue.lasts, [&piece] { piece.dispose(); });
}

}  // namespace boards
