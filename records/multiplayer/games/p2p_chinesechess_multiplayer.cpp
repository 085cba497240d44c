// Chinese chess on a stone table in a garden. Two players play for one stake, on devices that are held upright.
#include "records/ChineseChess.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

static std::vector<Asset> chessAssets() {
    AssetList assets;
    for (const char piece : chessPieces) assets.add(Asset::picture, chessPicture(piece), chessPieceSize);
    for (const Art& mark : {lastMark, checkMark, targetMark, captureMark}) assets.add(mark);
    assets.add(Asset::sound, "capture");
    assets.add(Asset::sound, "check");
    return assets.list;
}

extern const MultiplayerSpec p2p_chinesechess_multiplayer_Screen{
    .id = "p2p_chinesechess_multiplayer",
    .versions = {"5001002"},
    .seats = 2,
    .music = "p2p_chinesechess_bgm",
    .turned = true,
    .places = {{108, 866}, {320, 42}},
    .moreAssets = chessAssets(),
};

}  // namespace multiplayer
