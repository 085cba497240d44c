// What a game asks its pack for: named once in the game's record, with the size in which the pack builder draws it.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "records/skins/Picture.h"

struct Art {
    std::string_view key = {};  // empty: none
    int              width = 0, height = 0;
    std::string_view ending = "_down";  // what the key of the same button's pressed picture ends in

    std::string pressed() const;  // "btn_down" for "btn", and for "btn_normal"
};

struct Asset {
    enum Kind { picture, clip, sound, font, xml, json } kind;
    std::string key;  // of a clip: the start of its pictures' names
    Extent      size = {};
};

// Puts the number in the place of `#`: "no#_" and 7 give "no7_".
std::string numbered(std::string_view name, int number);

// Collects assets, each once; empty keys are no assets.
class AssetList {
public:
    void add(Asset::Kind kind, std::string_view key, Extent size = {});
    void add(const Art& art);
    void add(const Picture& picture);
    void addButton(const Art& art);  // and its picture while pressed
    void addNumbered(Asset::Kind kind, std::string_view name, int count, Extent size = {});

    std::vector<Asset> list;
};
