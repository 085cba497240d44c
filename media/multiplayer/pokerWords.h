// The names of poker hands, by the hand's rank from 0.
#pragma once

#include "media/paint/Texts.h"

#include <map>
#include <string_view>

namespace art {

// The key is "hand" followed by the rank, so rank 4 finds "hand4", the straight. Each call builds
// a new map, which the caller may change or merge. The texts follow the same order of languages as
// the usual table words, and a new entry must keep it.
inline std::map<std::string_view, Texts> pokerWords() {
    return {{"hand0", {"High card", "高牌", "Bài cao", "Kartu tinggi", "ไพ่สูง"}},
            {"hand1", {"Pair", "一对", "Một đôi", "Satu pasang", "หนึ่งคู่"}},
            {"hand2", {"Two pairs", "两对", "Hai đôi", "Dua pasang", "สองคู่"}},
            {"hand3", {"Three of a kind", "三条", "Bộ ba", "Three of a kind", "ตอง"}},
            {"hand4", {"Straight", "顺子", "Sảnh", "Straight", "เรียง"}},
            {"hand5", {"Flush", "同花", "Thùng", "Flush", "สี"}},
            {"hand6", {"Full house", "葫芦", "Cù lũ", "Full house", "ฟูลเฮาส์"}},
            {"hand7", {"Four of a kind", "四条", "Tứ quý", "Four of a kind", "โฟร์การ์ด"}},
            {"hand8", {"Straight flush", "同花顺", "Thùng phá sảnh", "Straight flush", "สเตรทฟลัช"}}};
}

}  // namespace art
