/*
 * Draws with selkirt's skins and adds only its own record, whose name is selkirt too.
 */
#include "records/Brand.h"
#include "records/skins/tabbed.h"

BrandSkins palliskSkins() { return selkirtSkins(); }

extern const Brand palliskBrand{
    .name = "selkirt",
    .loginId = "login_pallisk", .lobbyId = "lobby_pallisk", .logoFolder = "pallisk", .wallets = true};
