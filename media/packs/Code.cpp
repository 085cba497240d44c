/*
 * Builds a graph from a listing of source files and selects sets of files from it. The constructor
 * stores the lines in order and links files by index, from a file to its included headers and from
 * a header to the sources behind it. ownedBy and serving choose a starting set, withNeeded extends
 * it along the links, and digest turns a set into one hash. Paths, digests and owners are views
 * into the text of the lines, so that text must outlive the object.
 */
#include "media/packs/Code.h"

#include "records/split.h"

#include <cstdint>
#include <cstdio>
#include <map>

namespace {

// Without a dot, rfind returns npos and the whole name is kept.
std::string_view withoutEnding(std::string_view name) { return name.substr(0, name.rfind('.')); }
std::string_view folderOf(std::string_view path) { return path.substr(0, path.rfind('/')); }

// The slash is tested separately so that "media/cards.cpp" does not count as lying below
// "media/card". A folder does not lie below itself.
bool liesBelow(std::string_view path, std::string_view folder) {
    return path.starts_with(folder) && path.substr(folder.size()).starts_with('/');
}

// The ending is removed first, so that a file's own name can match an owner too. The leftmost
// match wins, so a folder takes precedence over the names inside it. An empty result marks a
// shared file.
std::string_view ownerOf(std::string_view path, const std::set<std::string_view>& owners) {
    for (const std::string_view name : split(withoutEnding(path), '/'))
        if (owners.contains(name)) return name;
    return "";
}

// Whether the source may implement the header. If no header has the source's name, the source may implement any header
// in its own folder or in a folder above, except a layer's top folder.
bool mayImplement(std::string_view source, std::string_view header) {
    // A folder without a slash is a layer's top folder. A header in "media/parts" may be
    // implemented in "media/parts/small", but one directly in "media" only by sources directly in
    // "media".
    const std::string_view folder = folderOf(header);
    return folderOf(source) == folder || (folder.find('/') != folder.npos && liesBelow(source, folder));
}

}  // namespace

std::string digestOf(std::string_view text) {
    unsigned long long hash = 0xcbf29ce484222325;
    // This is 64-bit FNV-1a. The cast matters where char is signed: a byte above 127 would
    // otherwise become negative and flip the upper bits of the hash.
    for (const char letter : text) hash = (hash ^ std::uint8_t(letter)) * 0x100000001b3;
    // Sixteen hexadecimal digits and the closing zero. Leading zeros are kept, so all digests have
    // the same length.
    char digits[17];
    std::snprintf(digits, sizeof digits, "%016llx", hash);
    return digits;
}

Code::Code(std::span<const std::string_view> lines, const std::set<std::string_view>& owners) {
    std::map<std::string_view, std::size_t> places;
    for (const std::string_view line : lines) {
        const auto words = split(line, ' ');
        // The size before the push is the index that the new file gets.
        places[words[0]] = files.size();
        files.push_back({words[0], words[1], ownerOf(words[0], owners), {}});
    }
    // A second pass, since a file may include one that is listed after it, and places must be
    // complete by then.
    for (std::size_t i = 0; i < files.size(); ++i) {
        File& file = files[i];
        // Links "a.h" to "a.cpp", so whoever needs the header also gets its source. A header finds
        // itself here, and withNeeded passes over that link because the file is already in its
        // set.
        const auto ownHeader = places.find(std::string(withoutEnding(file.path)) + ".h");
        if (ownHeader != places.end()) files[ownHeader->second].needs.push_back(i);

        const auto words = split(lines[i], ' ');
        // Skips the path and the digest, so every line must have at least these two words.
        for (const std::string_view included : std::span(words).subspan(2)) {
            const auto found = places.find(included);
            // Includes that are not in the listing, such as standard headers, are left out.
            if (found == places.end()) continue;
            File& header = files[found->second];
            file.needs.push_back(found->second);
            // Applies to sources without a header of the same name. The owners must be equal, so a
            // shared header does not pull in a game's own source by this rule.
            if (ownHeader == places.end() && header.owner == file.owner && mayImplement(file.path, header.path))
                header.needs.push_back(i);
        }
    }
}

Code::Files Code::ownedBy(std::string_view owner, std::string_view folder) const {
    Files found;
    for (std::size_t i = 0; i < files.size(); ++i)
        if (files[i].owner == owner && liesBelow(files[i].path, folder)) found.insert(i);
    return found;
}

Code::Files Code::serving(std::string_view owner, std::string_view folder) const {
    Files found = ownedBy(owner, folder);
    // Must be read before the loop, which adds to found.
    const bool hasOwn = !found.empty();
    for (std::size_t i = 0; i < files.size(); ++i)
        if ((!hasOwn || files[i].owner.empty()) && liesBelow(files[i].path, folder)) found.insert(i);
    return found;
}

std::set<std::string_view> Code::familiesOf(std::string_view owner) const {
    std::set<std::string_view> families;
    for (const File& file : files) {
        if (file.owner != owner) continue;
        // A family needs a layer before it and a file after it, so "media/a.cpp", with two parts,
        // gives none.
        if (const auto names = split(file.path, '/'); names.size() > 2) families.insert(names[1]);
    }
    return families;
}

// Follows the links from a list of open files. An index is opened again only if insert reports it
// as new, so the walk ends even though headers and sources point at each other.
Code::Files Code::withNeeded(Files found) const {
    std::vector<std::size_t> open(found.begin(), found.end());
    while (!open.empty()) {
        const File& file = files[open.back()];
        open.pop_back();
        for (const std::size_t needed : file.needs)
            if (found.insert(needed).second) open.push_back(needed);
    }
    return found;
}

// The set is sorted by index, so the order in which files were chosen does not matter, but their
// order in the listing does.
std::string Code::digest(const Files& chosen) const {
    std::string all;
    for (const std::size_t i : chosen) all.append(files[i].path).append(files[i].digest);
    return digestOf(all);
}
