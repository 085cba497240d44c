/*
 * Returns tile::corvelth unchanged, while the record takes its logos from the folder corvelmy.
 */
#include "records/Brand.h"
#include "records/skins/tile.h"

BrandSkins vavariduSkins() { return tile::corvelth; }

extern const Brand vavariduBrand{
    .name = "vavaridu",
    .loginId = "login_vavaridu", .lobbyId = "lobby_vavaridu", .logoFolder = "corvelmy", .endpoints = 8};
