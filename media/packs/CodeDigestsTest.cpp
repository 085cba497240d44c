/*
 * Checks which digests change when a single file of a small source tree is edited. The tree exists
 * only as strings, from which digestsAfterEditing builds a CodeDigests and asks it for the digest
 * of each part. The first test compares the digests after each edit with those of the unedited
 * tree, and the second covers a game that no file is named after.
 */
#include "media/packs/CodeDigests.h"

#include <gtest/gtest.h>

#include <map>

namespace {

// The paths of source files, and the files that each includes.
const std::map<std::string, std::string> smallTree{
    {"media/packs/galleries.cpp", "media/slots/Machine.h media/tables/Art.h"},
    {"media/parts/Fur.h", ""},
    {"media/parts/Fur.cpp", "media/parts/Fur.h"},
    {"media/slots/Machine.h", "media/tables/Cards.h"},
    {"media/slots/games/owl/Palette.h", ""},
    {"media/slots/games/owl/Colours.cpp", "media/slots/games/owl/Palette.h"},
    {"media/slots/games/owl/Wild.cpp", "media/parts/Fur.h media/slots/Machine.h"},
    {"media/slots/games/owl2/Wild.cpp", "media/slots/games/owl/Palette.h"},
    {"media/tables/Art.h", ""},
    {"media/tables/Cards.h", ""},
    {"media/tables/Courts.cpp", "media/tables/Cards.h"},
    {"media/tables/looks.cpp", "media/tables/Art.h"},
    {"media/lobby/Bars.cpp", ""},
    {"media/sound/kit/Room.cpp", ""},
    {"media/sound/games/owl.cpp", ""},
    {"media/sound/games/owl2.cpp", ""},
    {"records/slots/games/owl.cpp", ""},
    {"records/slots/games/owl2.cpp", ""},
    {"records/tables/games/dice.cpp", ""},
};

// An edit swaps the word "old" for "new" in one line and leaves the includes alone. A path that
// isn't in the tree, such as "", edits nothing.
std::map<std::string, std::string> digestsAfterEditing(std::string_view edited) {
    std::vector<std::string> lines;
    for (const auto& [path, includes] : smallTree)
        lines.push_back(path + (path == edited ? " new " : " old ") + includes);
    // The views are made only when `lines` is complete, because a growing vector moves its strings
    // and would leave earlier views dangling.
    const std::vector<std::string_view> views(lines.begin(), lines.end());
    const CodeDigests digests(Code(views, {"owl", "owl2", "dice"}));
    return {{"owl", digests.ofGame("owl")},        {"owl2", digests.ofGame("owl2")},
            {"dice", digests.ofGame("dice")},      {"brands", digests.ofBrands()},
            {"owl-tile", digests.ofTile("owl")},   {"owl-sounds", digests.ofSounds("owl")},
            {"lobby-sounds", digests.ofSounds("")}};
}

TEST(CodeDigests, ChangeForThePartsThatAnEditCanChange) {
    struct Case {
        const char *name, *edited, *changed;
    };
    // `changed` lists the parts in the order of the map, each followed by a space; "-" sorts
    // before "2", so "owl-tile" comes before "owl2". The game owl2 depends on Colours.cpp although
    // it includes only Palette.h, the header that Colours.cpp includes too. The game dice has a
    // record but no drawings of its own, and must depend on media/tables without depending on all
    // art: an edit to Fur.cpp leaves it alone.
    const Case cases[] = {
        {"a symbol: its game and its tile, no lobby", "media/slots/games/owl/Wild.cpp", "owl owl-tile "},
        {"a record", "records/slots/games/owl.cpp", "owl owl-sounds owl-tile "},
        {"a game's file that another game includes", "media/slots/games/owl/Colours.cpp", "owl owl-tile owl2 "},
        {"a shared subject: the games that draw it", "media/parts/Fur.cpp", "owl owl-tile "},
        {"a file of one family that another family includes", "media/tables/Courts.cpp", "dice owl owl-tile owl2 "},
        {"a file that only its family uses", "media/tables/looks.cpp", "dice "},
        {"a drawing that all brands share", "media/lobby/Bars.cpp", "brands "},
        {"a game's sounds", "media/sound/games/owl.cpp", "owl-sounds "},
        {"another game's sounds", "media/sound/games/owl2.cpp", ""},
        {"the sound kit", "media/sound/kit/Room.cpp", "lobby-sounds owl-sounds "},
        {"the code that writes packs", "media/packs/galleries.cpp", "brands dice owl owl-tile owl2 "},
    };
    const auto before = digestsAfterEditing("");
    for (const Case& c : cases) {
        std::string changed;
        for (const auto& [part, digest] : digestsAfterEditing(c.edited))
            if (digest != before.at(part)) changed += part + " ";
        EXPECT_EQ(changed, c.changed) << c.name;
    }
}

TEST(CodeDigests, OfAGameWithoutFilesOfItsOwnDependOnAllCode) {
    // Here the tree is a single file that belongs to another game, so only the fallback in ofGame
    // can make the two digests differ.
    const auto digest = [](std::string_view line) { return CodeDigests(Code({&line, 1}, {"owl"})).ofGame("nameless"); };
    EXPECT_NE(digest("media/slots/games/owl/Wild.cpp old"), digest("media/slots/games/owl/Wild.cpp new"));
}

}  // namespace
