/*
 * Keeps one registry of named fonts for the whole program, and a list of fallback fonts in order
 * of preference. All ways of adding a font end in `addFace`, which appends the face to the list of
 * its name, and `find` takes the last of that list. Fallback files are opened by `faceOf` when a
 * search first reaches them. The registry has no lock, so threads must not use it at the same
 * time.
 */
#include "engine/text/Font.h"

#include "engine/text/Face.h"
#include "engine/text/Utf8.h"

#include <utility>

namespace {

// The owner is only compared, never dereferenced. The face is shared, so whoever still holds it
// can use it after its entry is gone.
struct Entry {
    std::shared_ptr<const Face> face;
    const void* owner;
};

struct Fallback {
    std::filesystem::path file;
    std::shared_ptr<const Face> face = {};  // null: not searched yet, or missing
    bool lookedFor = false;
};

struct Registry {
    // No list stays empty here, because `find` takes the last entry without a test.
    std::map<std::string, std::vector<Entry>> entries;  // by name in lower case; the newest entry is the last
    std::vector<Fallback> fallback;
};

// Latin comes first, since it also has digits and punctuation. The others add further writing systems and symbols.
std::vector<Fallback> fontsOfTheSystem() {
    const std::string latin = "/usr/share/fonts/truetype/open-sans/OpenSans-Semibold.ttf";
    const std::string noto = "/usr/share/fonts/truetype/noto/NotoSans",
                      cjk = "/usr/share/fonts/opentype/noto/NotoSansCJK-";
    std::vector<Fallback> files{{latin}, {noto + "-SemiBold.ttf"}, {cjk + "Bold.ttc"}, {cjk + "Regular.ttc"}};
    for (const char* script : {"Thai", "Tamil", "Arabic", "Devanagari", "Bengali", "Khmer", "Lao", "Myanmar", "Hebrew"})
        files.push_back({noto + script + "-SemiBold.ttf"});
    files.push_back({noto + "Symbols-SemiBold.ttf"});
    files.push_back({noto + "Symbols2-Regular.ttf"});
    files.push_back({"/usr/share/fonts/truetype/ancient-scripts/Symbola_hint.ttf"});  // emoji in players' names
    return files;
}

Registry& registry() {
    static Registry one{{}, fontsOfTheSystem()};
    return one;
}

bool addFace(std::string_view name, std::shared_ptr<const Face> face, const void* owner) {
    // A null face means that the file was unreadable; it must not hide an older font of the same
    // name.
    if (!face) return false;
    registry().entries[smallLetters(name)].push_back({std::move(face), owner});
    return true;
}

const std::shared_ptr<const Face>& faceOf(Fallback& one) {
    // The mark is set along with the test, so a missing file is tried once and not at every
    // search.
    if (!std::exchange(one.lookedFor, true)) one.face = outlineFace(one.file);
    return one.face;
}

}  // namespace

void fonts::add(std::string_view name, BitmapFont font, const void* owner) {
    addFace(name, bitmapFace(std::move(font)), owner);
}

bool fonts::add(std::string_view name, const std::filesystem::path& file, const void* owner) {
    return addFace(name, outlineFace(file), owner);
}

bool fonts::addBytes(std::string_view name, std::string_view file, const void* owner) {
    return addFace(name, outlineFace(file), owner);
}

void fonts::remove(const void* owner) {
    // An older font of the same name becomes visible again. A null owner removes all fonts that
    // were added without one.
    for (auto& [name, entries] : registry().entries)
        std::erase_if(entries, [&](const Entry& e) { return e.owner == owner; });
    // Names without entries must go, or `find` would call `back()` on an empty list.
    std::erase_if(registry().entries, [](const auto& named) { return named.second.empty(); });
}

bool fonts::has(std::string_view name) { return find(name) != nullptr; }

std::shared_ptr<const Face> fonts::find(std::string_view name) {
    const auto found = registry().entries.find(smallLetters(name));
    return found == registry().entries.end() ? nullptr : found->second.back().face;
}

// `cluster` must not be empty, since its first character is tested alone.
std::shared_ptr<const Face> fonts::fallback(std::u32string_view cluster) {
    std::shared_ptr<const Face> hasCharacter, first;
    for (Fallback& one : registry().fallback) {
        const auto& face = faceOf(one);
        if (!face) continue;
        // Returning here leaves the later files unopened: text that the first font covers loads no
        // other.
        if (face->covers(cluster)) return face;
        if (!hasCharacter && face->has(cluster[0])) hasCharacter = face;
        if (!first) first = face;
    }
    // A face without glyphs, for a system that has none of the files, so that callers needn't test
    // for null.
    static const std::shared_ptr<const Face> nothing =
        bitmapFace({.size = 1, .lineHeight = 1.2, .baseline = 0.95, .glyphs = {}});
    return hasCharacter ? hasCharacter : first ? first : nothing;
}
