/*
 * Lists the faces of the tiles, all in the size of the back, and then the back itself. The folder
 * is put before a name without touching its `#`, so "dot#" becomes "tile/dot#" and is then
 * numbered from "tile/dot1" to "tile/dot9".
 */
#include "records/Mahjong.h"

std::string mahjongPicture(std::string_view name) { return std::string("tile/").append(name); }

void addMahjong(AssetList& assets) {
    const Extent size{double(mahjongBack.width), double(mahjongBack.height)};
    assets.addNumbered(Asset::picture, mahjongPicture("dot#"), 9, size);
    for (const char* honour : {"east", "south", "west", "north", "red", "green", "white", "joker"})
        assets.add(Asset::picture, mahjongPicture(honour), size);
    for (const char* bonus : {"flower#", "season#", "animal#", "face#"}) assets.addNumbered(Asset::picture, mahjongPicture(bonus), 4, size);
    assets.add(mahjongBack);
}
