/*
 * Holds the fixed list of screen ids for each kind and looks ids up in it. `screens` turns a kind
 * into its list, `kindOf` searches those lists in the order of `screenKinds`, and `knownScreen`
 * reduces that result to yes or no. The lists are constants, so the calls leave no state behind
 * and can come in any order. When an id is added to a list, the total in the test has to grow with
 * it.
 */
#include "records/Screens.h"

#include <algorithm>

namespace {

constexpr std::string_view logins[] = {
    "login", "login_lunvar", "login_tamrel", "login_crestel", "login_vendrow", "login_trennic", "login_selkirt",
    "login_pallisk", "login_orlent", "login_dravik", "login_morvath", "login_mirrane", "login_quendra",
    "login_thessel", "login_zevevaza", "login_fenwise", "login_vavaridu", "login_ilvern", "login_calvresh",
    "login_vintrel", "login_pordane", "login_tolvane", "login_harnock", "login_tolvaneth", "login_tolvaneid",
    "login_marquent", "login_zemmet", "login_kavrel", "login_ostrane",
};

// From the second entry on, each lobby ends in the same word as the login at the same index. No
// lookup here relies on that.
constexpr std::string_view lobbies[] = {
    "lobby_pellory", "lobby_lunvar", "lobby_tamrel", "lobby_crestel", "lobby_vendrow", "lobby_trennic",
    "lobby_selkirt", "lobby_pallisk", "lobby_orlent", "lobby_dravik", "lobby_morvath", "lobby_mirrane",
    "lobby_quendra", "lobby_thessel", "lobby_zevevaza", "lobby_fenwise", "lobby_vavaridu", "lobby_ilvern",
    "lobby_calvresh", "lobby_vintrel", "lobby_pordane", "lobby_tolvane", "lobby_harnock", "lobby_tolvaneth",
    "lobby_tolvaneid", "lobby_marquent", "lobby_zemmet", "lobby_kavrel", "lobby_ostrane",
};

// These two ids share no prefix, so a kind cannot be read off the start of an id; the lists must
// be searched.
constexpr std::string_view lotteries[] = {"4d", "tessory"};

constexpr std::string_view videoPokers[] = {"poker_tangkas", "poker_bellorvan"};

constexpr std::string_view races[] = {"race_altravenn", "race_horse", "race_zanterrow"};

// The last id begins with `cslot_` and still counts as a slot, since only membership in the list
// decides.
constexpr std::string_view slots[] = {
    "slot_harrowel", "slot_cassiven", "slot_hollomere", "slot_quillomar", "slot_fennoric", "slot_wendrasil",
    "slot_delvarosk", "slot_sarvenith", "slot_lissoma", "slot_balvessor", "slot_dormelin", "slot_solvetta",
    "slot_palvorin", "slot_brennark", "slot_yennavor", "slot_korvellon", "slot_undravel", "slot_ovanthe",
    "slot_jorrelin", "slot_wystravel", "slot_ostrevik", "slot_fravoskel", "slot_jorrelin2", "slot_orvissant",
    "slot_bervasque", "slot_nellovar", "slot_rostavel", "slot_vessarop", "slot_velmoriad", "slot_gelvanor",
    "slot_helvarine", "slot_mornavelle", "slot_amberquist", "slot_gorsaline", "slot_galdrift", "slot_marrovex",
    "slot_elmaquin", "slot_lamberosk", "slot_dervanth", "slot_nistrell", "slot_mervalot", "slot_jurrevain",
    "slot_abrentil", "slot_quenmarel", "slot_istrevan", "slot_talmerosk", "slot_esquavar", "slot_jastrevin",
    "slot_emberlund", "slot_farvessa", "slot_cadrivex", "slot_ivrendal", "slot_tavrenic", "slot_quillomar2",
    "slot_rasventh", "slot_ulvarine", "slot_pastrevo", "slot_yarrowen", "slot_kolvenna", "slot_pavrenole",
    "slot_quorravin", "slot_lantrevis", "slot_zorvandel", "slot_islavent", "slot_zelminor", "slot_norvessa",
    "slot_calomir", "slot_undravelplus", "cslot_tarquessel",
};

constexpr std::string_view tables[] = {
    "casino_baccarat", "casino_baccarata", "casino_baccaratb", "casino_dragontiger", "casino_dragontigera",
    "casino_dragontigerb", "roulette_12", "roulette_24", "roulette_36", "roulette_36a", "roulette_36b",
    "roulette_36_syncres", "casino_baccarat_syncres", "casino_dragontiger_syncres", "casino_sedie_syncres",
    "casino_blackjack", "casino_belangkai", "casino_sicbo_fish_prawn_crab", "casino_sicbo_gong_ji_bao",
    "casino_sicbo", "casino_sicboa", "casino_fantan", "casino_sedie", "casino_domino",
    "casino_mahjongmy_multiplayer", "casino_texas_multiplayer", "casino_doudizhu_multiplayer",
    "casino_groupbull_multiplayer",
};

constexpr std::string_view runningLights[] = {
    "runlight_umbrevane", "runlight_tarquessel", "runlight_yorvanter", "runlight_vandrelisk",
    "runlight_wessomar_syncres",
};

constexpr std::string_view playerTables[] = {
    "p2p_chinesechess_multiplayer", "p2p_gaple_multiplayer", "p2p_domino_multiplayer", "p2p_thebull_multiplayer",
    "p2p_bigsmall_multiplayer", "p2p_pokergoal_multiplayer", "p2p_13cards_multiplayer", "p2p_bigdig_multiplayer",
};

constexpr std::string_view fishing[] = {"fishing_castrevel2_multiplayer"};

}  // namespace

// The span refers to an array with static storage, so a caller may keep it as long as the program
// runs.
std::span<const std::string_view> screens(ScreenKind kind) {
    switch (kind) {
        case ScreenKind::Login: return logins;
        case ScreenKind::Lobby: return lobbies;
        case ScreenKind::FourD: return lotteries;
        case ScreenKind::Poker: return videoPokers;
        case ScreenKind::Race: return races;
        case ScreenKind::Slot: return slots;
        case ScreenKind::Table: return tables;
        case ScreenKind::Runlight: return runningLights;
        case ScreenKind::P2p: return playerTables;
        case ScreenKind::Fishing: return fishing;
    }
    // Reached only by a value without a case above. The caller then gets an empty span, in which
    // no id is ever found.
    return {};
}

std::optional<ScreenKind> kindOf(std::string_view id) {
    // A kind that is missing from `screenKinds` is not searched, even if `screens` has a case for
    // it. The first list with the id wins: "roulette_36_syncres" is sought in vain in six lists,
    // from Login to Slot, and found in Table.
    for (const ScreenKind kind : screenKinds) {
        // Both calls to `screens` give spans over the same array, so their iterators can be
        // compared.
        if (std::ranges::find(screens(kind), id) != screens(kind).end()) return kind;
    }
    return std::nullopt;
}

// The whole id must match, including its case, so an id with a path in front, such as "../lobby",
// is unknown.
bool knownScreen(std::string_view id) { return kindOf(id).has_value(); }
