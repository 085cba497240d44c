#include "records/tables/Onlooker.h"

namespace tables {

std::string Onlooker::keyOf(Mood mood) const {
    constexpr std::string_view endings[] = {"", "_glad", "_sorry"};
    return std::string(place.picture.key) += endings[mood];
}

}  // namespace tables
