/*
 * Compares modification times; a missing file is out of date, and so is one with equal time.
 */
#include "media/packs/upToDate.h"

bool upToDate(const std::filesystem::path& file, const std::filesystem::path& maker) {
    std::error_code missing;
    const auto kept = last_write_time(file, missing);
    if (missing) return false;
    const auto changed = last_write_time(maker, missing);
    return missing || kept > changed;
}
