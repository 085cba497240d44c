#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins fenwiseSkins() { return tile::corvelth; }

extern const Brand fenwiseBrand{
    .name = "fenwise",
    .loginId = "login_fenwise", .lobbyId = "lobby_fenwise", .logoFolder = "fenwise",
    .agentCodeCount = 1};  // the brand's operator expects one agent code, which is empty
