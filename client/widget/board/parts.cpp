/*
 * Adds pictures, clips, digits and sprays to a node and plays sounds, with names looked up in the
 * pack of the open game. Pictures and clips that are placed by their middle go through
 * `centredOn`, so they can later turn and scale around it.
 */
#include "client/widget/board/parts.h"

#include "client/assets.h"
#include "engine/display/Emitter.h"
#include "records/boards/chipEdge.h"

#include <cstdio>
#include <pugixml.hpp>

namespace boards {

namespace {

template <class Kind>
Kind& centredOn(Kind& picture, Spot middle) {
    // The pivot is set from the size of the texture, not from the size at which the picture is
    // drawn, since the two may differ.
    const Size size = picture.texture().size();
    picture.pivot(size.width / 2, size.height / 2);
    picture.at(middle.x, middle.y);
    return picture;
}

}  // namespace

Image& putCentred(Node& into, const Art& art, Spot middle, Name part) {
    const std::string key = named(art.key, part);
    return centredOn(put(into, Picture{key, Media::Game}, {0, 0, double(art.width), double(art.height)}), middle);
}

Image& putChipEdge(Node& into, Spot middle, double across) {
    Image& ring = putCentred(into, chipEdge, middle);
    // `chipEdgeHole` is the hole's share of the ring's width. If it were 0.8, something 80 across
    // would need a ring of 80 / 0.8 = 100.
    ring.scale(across / chipEdgeHole / chipEdge.width);
    return ring;
}

Clip& putCentred(Node& into, const Art& clip, Spot middle, double rate, Clock& clock, Name part) {
    const std::string prefix = named(clip.key, part);
    const Area area{0, 0, double(clip.width), double(clip.height)};
    return centredOn(put(into, ClipArt{prefix, Media::Game, rate}, area, clock), middle);
}

Node& groupAt(Node& into, Spot spot) {
    auto& group = into.make<Node>();
    group.at(spot.x, spot.y);
    return group;
}

void putDigits(Node& into, std::string_view digits, const Area& at, int size, Colour colour) {
    shrinkToBox(
        put(into,
            {.at = at, .size = {size}, .colour = colour, .side = Side::Centre, .font = "chineseFont", .outlined = true},
            digits));
}

void putSpray(Node& into, Name name, Spot at, double seconds) {
    const AssetManager& pack = assets.gameAssetsManager;
    // The settings of the spray and its texture share one name in the pack.
    auto& emitter = into.make<Emitter>(Spray::from(pack.xml(name)), pack.texture(name));
    emitter.at(at.x, at.y);
    emitter.start(emitter.scope().clock(), seconds);
}

void playEffect(Name name, Fn ended) {
    assets.soundManager.playSfx(assets.gameAssetsManager, name, SoundOf::game, 0, 0, 0, std::move(ended));
}

void playLoop(Name name) { assets.soundManager.playLoopSfx(assets.gameAssetsManager, name); }

void playMusic(Name name) {
    // Without this, the old music would go on under the new.
    assets.soundManager.stopAllBgMusic();
    assets.soundManager.playBgMusic(assets.gameAssetsManager, name, SoundOf::game, 0, 0, endless);
}

std::string oddsText(double odds) {
    char text[32];
    // Zeros at the end are dropped, so 2.50 gives "x2.5". Six digits fit: 999999 stays plain, but
    // 1000000 would give "x1e+06".
    std::snprintf(text, sizeof text, "x%.6g", odds);
    return text;
}

}  // namespace boards
