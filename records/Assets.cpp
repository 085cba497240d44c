/*
 * Builds a list of assets without duplicates. Each way of adding ends in the `add` that takes a
 * kind, a key and a size, the one place here that appends to `list`, so the rules about empty and
 * repeated keys hold for all of them. If a key is added again with another size, the first size
 * stays.
 */
#include "records/Assets.h"

#include <algorithm>

std::string numbered(std::string_view name, int number) {
    std::string text(name);
    if (const auto at = text.find('#'); at != text.npos) text.replace(at, 1, std::to_string(number));
    return text;
}

std::string Art::pressed() const {
    constexpr std::string_view atRest = "_normal";
    const std::string_view stem = key.ends_with(atRest) ? key.substr(0, key.size() - atRest.size()) : key;
    return std::string(stem).append(ending);
}

void AssetList::add(Asset::Kind kind, std::string_view key, Extent size) {
    // The kind counts too: a picture and a sound may share a key, and both are listed.
    const auto same = [&](const Asset& asset) { return asset.kind == kind && asset.key == key; };
    if (!key.empty() && std::ranges::none_of(list, same)) list.push_back({kind, std::string(key), size});
}

void AssetList::add(const Art& art) {
    add(Asset::picture, art.key, {static_cast<double>(art.width), static_cast<double>(art.height)});
}

void AssetList::add(const Picture& picture) { add(Asset::picture, picture.key, picture.size); }

void AssetList::addButton(const Art& art) {
    // Without this, an empty key would still list a pressed picture, with the bare ending "_down"
    // as its key.
    if (art.key.empty()) return;
    add(art);
    const std::string pressed = art.pressed();
    add({pressed, art.width, art.height});
}

void AssetList::addNumbered(Asset::Kind kind, std::string_view name, int count, Extent size) {
    // Without a `#` each number would give the same key, so the name is added once, even if
    // `count` is 0.
    if (name.find('#') == name.npos) return add(kind, name, size);
    for (int n = 1; n <= count; ++n) add(kind, numbered(name, n), size);
}
