/*
 * Lists the media of a journey show: sceneries, fighters with their moves, announcements and the
 * parts of the bonus. `addAssets` walks through the record and leaves each fighter to
 * `addFighter`; the cues of attacks, ultimates and idling all go through `addMoves`. Each function
 * appends to the list that it is given.
 */
#include "records/boards/BoardSpec.h"

namespace boards {

// A spray needs two assets of the same name, a picture and an xml.
void addSpray(AssetList& assets, Name name) {
    assets.add({name, 32, 32});
    assets.add(Asset::xml, name);
}

std::string fighterPicture(Name code, Name pose) { return std::string(code).append("_").append(pose); }

namespace {

// Strips, grounds and the pieces in cues are listed at half the size given for them: a strip 640
// high is listed as 320.
Extent halved(Extent size) { return {size.width / 2, size.height / 2}; }

void addMoves(AssetList& assets, const std::vector<Move>& moves) {
    for (const Move& move : moves)
        for (const Cue& one : move.cues) {
            // A cue holds one act, so at most one of these three tests succeeds; an act of another
            // kind adds nothing.
            if (const auto* sound = std::get_if<cue::Sound>(&one.act)) addSounds(assets, {sound->name});
            if (const auto* spray = std::get_if<cue::Spray>(&one.act)) addSpray(assets, spray->name);
            // A piece with a rate above 0 is a clip; at 0 it is a still picture.
            if (const auto* piece = std::get_if<cue::Piece>(&one.act))
                assets.add(piece->rate > 0 ? Asset::clip : Asset::picture, piece->name, halved(piece->size));
        }
}

void addFighter(AssetList& assets, const Fighter& fighter) {
    for (const Name pose : poses) assets.add(Asset::picture, fighterPicture(fighter.code, pose), fighterSize);
    assets.add(Asset::picture, fighter.banner, journey::banner);
    assets.add(Asset::picture, fighter.ground, halved({journey::ground.width, journey::ground.height}));
    for (const Name opening : fighter.openings) addSounds(assets, {opening});
    addSounds(assets, {fighter.hurt, fighter.music});
    addMoves(assets, fighter.attacks);
    addMoves(assets, fighter.ultimates);
}

}  // namespace

void addAssets(AssetList& assets, const JourneySpec& spec) {
    using namespace journey;
    for (const Scenery& scenery : spec.sceneries)
        for (const auto& strip : scenery.strips) assets.add(Asset::picture, strip.name, halved({scenery.width(), 640}));
    addFighter(assets, spec.hero);
    for (const Fighter& boss : spec.bosses) addFighter(assets, boss);
    addMoves(assets, spec.idling);
    for (const Announcement& announcement : spec.announcements) {
        assets.add(Asset::clip, announcement.caption, caption);
        addSounds(assets, {announcement.voice});
    }
    for (const Art& clip : {logo, bonusGround, shine}) assets.add(Asset::clip, clip.key, {double(clip.width), double(clip.height)});
    for (const Art& art : {versus, slotFrame, jackpot, ball, ray}) assets.add(art);
    // The number of symbols follows the number of bosses, so a record with four bosses needs four
    // symbol pictures.
    assets.addNumbered(Asset::picture, slotSymbol.key, int(spec.bosses.size()), {double(slotSymbol.width), double(slotSymbol.height)});
    assets.addNumbered(Asset::sound, "bgmusic#", tunes);
    addSounds(assets, {sideVoices[0], sideVoices[1], sideVoices[2], "light_startrun", "bonusWinEffect1", "bonusWinEffect2",
                       "unitedOcean", "hitSlot", "flying_out", "vs", "specialBonus", "shineBall", "hitBall"});
}

}  // namespace boards
