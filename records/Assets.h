// The pictures, sounds and fonts that a game needs from its pack. The game's record names each once, with the size in
// which the pack builder draws it.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "records/skins/Picture.h"

struct Art {
    std::string_view key = {};  // empty: no picture
    int              width = 0, height = 0;
    std::string_view ending = "_down";  // for buttons: the end of the key of the pressed picture

    std::string pressed() const;  // "btn_down" for "btn", and for "btn_normal"
};

struct Asset {
    enum Kind { picture, clip, sound, font, xml, json } kind;
    std::string key;  // the key; for a clip, the beginning of its pictures' keys
    Extent      size = {};
};

// Replaces `#` by the number: "no#_" and 7 give "no7_".
std::string numbered(std::string_view name, int number);

// A list that contains each asset only once. Assets with empty keys are left out.
class AssetList {
public:
    void add(Asset::Kind kind, std::string_view key, Extent size = {});
    void add(const Art& art);
    void add(const Picture& picture);
    void addButton(const Art& art);  // also adds the button's pressed picture
    void addNumbered(Asset::Kind kind, std::string_view name, int count, Extent size = {});

    std::vector<Asset> list;
};
