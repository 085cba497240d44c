/*
 * Picks the source files that can change a part of a pack and condenses them into one digest. Each
 * public digest method gathers files from `code` by game, layer and family. Pictures then go
 * through ofPictures, which adds what these files need and the code of media/packs; sounds are
 * digested without the latter. The digests of the running program come from one object, made at
 * the first call of ofThisProgram.
 */
#include "media/packs/CodeDigests.h"

#include "media/packs/contents.h"
#include "records/catalogue.h"

extern const char* const builtFrom[];  // written by cmake/Sources.cmake; ends with null

namespace {

std::set<std::string_view> artFamilies(const Code& code, std::string_view game) {
    auto families = code.familiesOf(game);
    families.erase("sound");
    return families;
}

// `+` binds tighter than `+=`, so the family is appended to the new string: "media" and "slots"
// give "media/slots".
std::string below(std::string_view layer, std::string_view family) { return std::string(layer) + "/" += family; }

}  // namespace

const CodeDigests& CodeDigests::ofThisProgram() {
    static const CodeDigests digests = [] {
        std::vector<std::string_view> lines;
        for (const char* const* line = builtFrom; *line; ++line) lines.push_back(*line);
        // A game with a tile is an owner even if the catalogue lacks it. The set drops duplicates.
        std::set<std::string_view> owners(tiledGames().begin(), tiledGames().end());
        for (const GameRecord& game : catalogue()) owners.insert(game.id);
        return CodeDigests(Code(lines, owners));
    }();
    return digests;
}

std::string CodeDigests::ofGame(std::string_view id) const {
    // The records stay apart until the test below, since a game that has records but no art must
    // still get the fallback.
    Code::Files art, records;
    for (const std::string_view family : artFamilies(code, id)) {
        art.merge(code.serving(id, below("media", family)));
        records.merge(code.serving(id, below("records", family)));
    }
    if (art.empty())  // no file is named after the game, so any file may draw its pictures
        for (const char* layer : {"media", "records"}) art.merge(code.serving(id, layer));
    art.merge(records);
    return ofPictures(std::move(art));
}

std::string CodeDigests::ofBrands() const {
    Code::Files files = code.shared("media/lobby");
    files.merge(code.shared("records/skins"));
    return ofPictures(std::move(files));
}

std::string CodeDigests::ofTile(std::string_view game) const {
    Code::Files files = code.shared("media/lobby/tiles");
    files.merge(code.ownedBy(game, "records"));
    for (const std::string_view family : artFamilies(code, game))
        files.merge(code.ownedBy(game, below("media", family)));
    return ofPictures(std::move(files));
}

std::string CodeDigests::ofSounds(std::string_view game) const {
    Code::Files files = code.serving(game, "media/sound");
    if (!game.empty()) files.merge(code.ownedBy(game, "records"));
    return code.digest(code.withNeeded(std::move(files)));
}

// The files in media/packs count, but the files that they include don't, since these contain the pictures of all games.
std::string CodeDigests::ofPictures(Code::Files files) const {
    files = code.withNeeded(std::move(files));
    files.merge(code.shared("media/packs"));
    return code.digest(files);
}
