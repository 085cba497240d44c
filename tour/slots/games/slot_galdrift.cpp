#include "records/slots/games/slot_galdrift.h"

#include "client/assets.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

namespace slot_galdrift_tour {

// The stage must name the hero whose free games follow.
bool heroNamed(const Slot&, const Node& stage, const Json& outcome) {
    const auto* hero = slots::galdrift::heroNamed(textOf(field(outcome, "bonusdata", "bonusgame")));
    return hero && showsPicture(stage, assets.gameAssetsManager.texture(hero->title.key));
}

// The face that lies beneath a tile must appear over its middle.
bool faceAppears(const Node& tile, const Json& outcome, std::size_t pick) {
    const auto* face = slots::galdrift::faceNamed(textOf(field(outcome, "bonusdata", "displaypick").at(pick)));
    const Area& at = slots::galdrift::bonusGame.covers.front().at;  // all have one size
    const Point corner = tile.toStage({});
    return showsClip(*tile.parent(), face->appears.prefix, within({corner.x, corner.y, at.width, at.height}));
}

extern const GameChecks checks{.picks = heroNamed, .turned = faceAppears};

}  // namespace slot_galdrift_tour
