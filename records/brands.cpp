#include <algorithm>
#include <array>

#include "records/Brand.h"
#include "records/skins/BrandSkins.h"

namespace {

constexpr Brand rows[] = {
    {.id = "pellory", .name = "pellory", .cents = true, .endpoints = 8, .agentCodes = 6, .wallets = true},

    // Tile lobbies
    {.id = "tolvane_my_kiosk", .name = "tolvane", .stagingAppend = "company",
     .loginId = "login_tolvane", .lobbyId = "lobby_tolvane", .logoFolder = "tolvane", .cents = true},
    {.id = "tolvane_th_kiosk", .name = "tolvaneth", .stagingAppend = "company",
     .loginId = "login_tolvaneth", .lobbyId = "lobby_tolvaneth", .logoFolder = "tolvaneth",
     .lang = "th", .font = "thaiFont", .pickerRow = 4, .cents = true},
    {.id = "tolvane_id_kiosk", .name = "tolvaneid", .stagingAppend = "company",
     .loginId = "login_tolvaneid", .lobbyId = "lobby_tolvaneid", .logoFolder = "tolvaneid",
     .lang = "id", .pickerRow = 3},
    {.id = "harnock", .name = "harnock", .stagingAppend = "company",
     .loginId = "login_harnock", .lobbyId = "lobby_harnock", .logoFolder = "harnock",
     .firstLogo = true, .agentCodes = 8},
    {.id = "dravik", .name = "dravik",
     .loginId = "login_dravik", .lobbyId = "lobby_dravik", .logoFolder = "dravik",
     .lang = "th", .font = "thaiFont", .pickerRow = 4, .agentCodes = 10},
    {.id = "morvath", .name = "morvath",
     .loginId = "login_morvath", .lobbyId = "lobby_morvath", .logoFolder = "morvath",
     .lang = "th", .font = "thaiFont", .pickerRow = 4},
    {.id = "trennic", .name = "trennic", .append = "TRENNIC", .stagingAppend = "TRENNIC",
     .loginId = "login_trennic", .lobbyId = "lobby_trennic", .logoFolder = "trennic",
     .endpoints = 8, .agentCodes = 6},
    {.id = "zevevaza", .name = "zevevaza",
     .loginId = "login_zevevaza", .lobbyId = "lobby_zevevaza", .logoFolder = "corvelth"},
    {.id = "vavaridu", .name = "vavaridu",
     .loginId = "login_vavaridu", .lobbyId = "lobby_vavaridu", .logoFolder = "corvelmy", .endpoints = 8},
    {.id = "fenwise", .name = "fenwise",
     .loginId = "login_fenwise", .lobbyId = "lobby_fenwise", .logoFolder = "fenwise",
     .agentCodes = 1},  // an empty one, which its operator expects
    {.id = "ilvern", .name = "ilvern",
     .loginId = "login_ilvern", .lobbyId = "lobby_ilvern", .logoFolder = "ilvern"},
    {.id = "pordane", .name = "pordane", .stagingAppend = "company",
     .loginId = "login_pordane", .lobbyId = "lobby_pordane", .logoFolder = "pordane", .agentCodes = 5},

    // Lobbies of stacked pages
    {.id = "pellory_my", .name = "pellory", .append = "PELLORY", .stagingAppend = "PELLORY",
     .endpoints = 8, .agentCodes = 6, .wallets = true},
    {.id = "ostrane", .name = "ostrane", .stagingAppend = "company",
     .loginId = "login_ostrane", .lobbyId = "lobby_ostrane", .logoFolder = "ostrane",
     .firstLogo = true, .agentCodes = 8, .wallets = true},
    {.id = "thessel", .name = "thessel",
     .loginId = "login_thessel", .lobbyId = "lobby_thessel", .logoFolder = "thessel", .wallets = true},
    {.id = "orlent", .name = "orlent", .append = "ORLENTA", .stagingAppend = "ORLENTA",
     .loginId = "login_orlent", .lobbyId = "lobby_orlent", .logoFolder = "orlent", .endpoints = 8, .wallets = true},
    {.id = "marquent_vn", .name = "marquent", .country = "Vietnam", .append = "PELLORY", .stagingAppend = "PELLORY",
     .loginId = "login_marquent", .lobbyId = "lobby_marquent", .logoFolder = "marquent",
     .lang = "vi", .font = "vietnamFont", .pickerRow = 2, .wallets = true},
    {.id = "zemmet_id", .name = "zemmet", .append = "ZEMMET", .stagingAppend = "ZEMMET",
     .loginId = "login_zemmet", .lobbyId = "lobby_zemmet", .logoFolder = "zemmet", .lang = "id", .endpoints = 8,
     .wallets = true},
    {.id = "kavrel", .name = "kavrel", .append = "KAVREL", .stagingAppend = "KAVREL",
     .loginId = "login_kavrel", .lobbyId = "lobby_kavrel", .logoFolder = "kavrel", .lang = "id", .wallets = true},
    {.id = "brevane", .name = "selkirt", .append = "ORLENTA", .stagingAppend = "ORLENTA",
     .loginId = "login_vintrel", .lobbyId = "lobby_vintrel", .logoFolder = "brevane", .endpoints = 8, .wallets = true},

    // Lobbies of tabs
    {.id = "mirrane", .name = "mirrane", .append = "MIRRANE", .stagingAppend = "MIRRANE",
     .loginId = "login_mirrane", .lobbyId = "lobby_mirrane", .logoFolder = "mirrane"},
    {.id = "calvresh", .name = "calvresh", .append = "PELLORY", .stagingAppend = "PELLORY",
     .loginId = "login_calvresh", .lobbyId = "lobby_calvresh", .logoFolder = "calvresh", .endpoints = 4},
    {.id = "selkirt", .name = "selkirt", .append = "PELLORY", .stagingAppend = "PELLORY",
     .loginId = "login_selkirt", .lobbyId = "lobby_selkirt", .logoFolder = "selkirt", .wallets = true},
    {.id = "pallisk", .name = "selkirt",
     .loginId = "login_pallisk", .lobbyId = "lobby_pallisk", .logoFolder = "pallisk", .wallets = true},
    {.id = "quendra", .name = "quendra",
     .loginId = "login_quendra", .lobbyId = "lobby_quendra", .logoFolder = "quendra",
     .lang = "vi", .font = "vietnamFont", .pickerRow = 2, .endpoints = 8},

    // Chinese lobbies
    {.id = "tamrel", .name = "tamrel", .append = "TVERN", .stagingAppend = "TVERN",
     .loginId = "login_tamrel", .lobbyId = "lobby_tamrel", .logoFolder = "tamrel",
     .lang = "zh-cn", .pickerRow = 1, .endpoints = 4},
    {.id = "lunvar_cn", .name = "lunvar", .append = "NQ", .stagingAppend = "NQ",
     .loginId = "login_lunvar", .lobbyId = "lobby_lunvar", .logoFolder = "lunvar",
     .lang = "zh-cn", .pickerRow = 1, .endpoints = 4},
    {.id = "crestel", .name = "crestel", .append = "RK", .stagingAppend = "RK",
     .loginId = "login_crestel", .lobbyId = "lobby_crestel", .logoFolder = "crestel",
     .lang = "zh-cn", .pickerRow = 1, .endpoints = 4},
    {.id = "vendrow", .name = "vendrow", .append = "QD", .stagingAppend = "QD",
     .loginId = "login_vendrow", .lobbyId = "lobby_vendrow", .logoFolder = "crestel",
     .lang = "zh-cn", .pickerRow = 1, .endpoints = 4},
};

}  // namespace

std::string Brand::title() const {
    std::string word(id.substr(0, id.find('_')));
    word[0] = char(word[0] - 'a' + 'A');
    return word;
}

std::string_view Brand::appendAt(std::string_view tier) const {
    return tier == "live" ? append : tier == "staging" ? stagingAppend : "";
}

std::span<const Brand> brands() {
    static const auto all = [] {
        auto dressed = std::to_array(rows);
        for (Brand& brand : dressed) brand.skins = skinsOf(brand.id);
        return dressed;
    }();
    return all;
}

const Brand& brandOf(std::string_view id) {
    const auto row = std::ranges::find(brands(), id, &Brand::id);
    return row == brands().end() ? brands()[0] : *row;
}
