// Files and folders that take long to make, stored under the digest of what makes them. Threads, programs and checkouts
// may share them: one makes a file, the others wait for it. Only for a thread of idle priority nobody waits.
#pragma once

#include <filesystem>
#include <functional>
#include <string>

// `make` writes to the path that it is given. Versions that nobody has asked for in a while are deleted.
std::filesystem::path kept(const std::filesystem::path& versions, const std::string& digest,
                           const std::function<void(const std::filesystem::path&)>& make);
